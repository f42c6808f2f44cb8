/*
 * Documents the flashlight control with a sample of both states and a table of its props.
 */
import { Flashlight } from '../../components/flashlight/Flashlight';
import type { DocPageRecord } from '../DocPageRecord';
import { flagRow, styleRow } from './propRows';

export const FlashlightPage: DocPageRecord = {
  title: 'Flashlight',
  blocks: [
    { text: 'An interactive control for switching a flashlight, with an active and an inactive state.' },
    {
      // Without isActive the first control shows the inactive state. Neither control has a press
      // handler, so pressing one does not switch it to the other state.
      example: () => (
        <>
          <Flashlight accessibilityLabel="Inactive flashlight" />
          <Flashlight accessibilityLabel="Active flashlight" isActive />
        </>
      ),
      layout: 'row',
    },

    { heading: 'API' },
    {
      api: [
        flagRow('isActive', 'When true, the control shows its active styles.'),
        styleRow('Custom styles for the control.', 'TextStyle'),
        {
          name: 'all Pressable props',
          description: 'Every prop of Pressable can be used, except "style", which has its own type here.',
        },
      ],
    },
  ],
};
