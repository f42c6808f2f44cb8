/*
 * Documents the checkbox, whose value is held by the code that uses it. The live sample keeps that
 * value in state and passes the state setter as the press handler, closing the loop between press
 * and display; the usage text repeats the sample by hand. The disabled and error samples hold no
 * state.
 */
import { useState } from 'react';

import { Checkbox } from '../../components/checkbox/Checkbox';
import type { DocPageRecord } from '../DocPageRecord';
import { flagRow } from './propRows';

const Terms = () => {
  const [agrees, setAgrees] = useState(false);
  // The setter can serve as handler because onPress receives a boolean. From the initial false, a
  // press that reports true sets the state, and the next render ticks the box; without the handler
  // the state would stay false.
  return <Checkbox label="I agree with Terms" checked={agrees} onPress={setAgrees} />;
};

export const CheckboxPage: DocPageRecord = {
  title: 'Checkbox',
  blocks: [
    { text: 'The classic form control for a true-or-false value.' },

    { heading: 'Checked state management' },
    { text: 'The checkbox is a fully controlled form element that reports presses.', gap: 's' },
    { showcase: Terms },
    {
      snippet: `
const Example = () => {
  const [agrees, setAgrees] = useState(false);
  return <Checkbox label="I agree with Terms" checked={agrees} onPress={setAgrees} />;
};`,
    },

    { heading: 'Disabled' },
    { text: 'The checkbox supports disabled looks and behaviour.', gap: 's' },
    {
      // Neither box has a press handler: with checked fixed and the control disabled, there is no
      // change to report.
      example: () => (
        <>
          <Checkbox label="Disabled checked control" checked disabled />
          <Checkbox label="Disabled unchecked control" checked={false} disabled />
        </>
      ),
      layout: 'dense stack',
    },

    { heading: 'Error styles' },
    { text: 'An invalid checkbox can be given a text that says so.', gap: 's' },
    { example: () => <Checkbox label="Invalid checkbox" errorMessage="This checkbox is required" /> },

    { heading: 'API' },
    {
      api: [
        { name: 'label', options: 'string', description: 'The label text of the checkbox.' },
        flagRow('checked', 'Whether the box is ticked.'),
        flagRow('disabled', 'When true, the user cannot interact with the box.'),
        { name: 'onPress', options: '(checked: boolean) => void', description: 'Called after an interaction.' },
        { name: 'errorMessage', options: 'string', description: 'The error text.' },
        { name: 'style', options: 'StyleProp<ViewStyle>', description: 'Custom styles for the wrapper.' },
        { name: 'containerTestID', options: 'string', description: 'Test identifier of the container.' },
        { name: 'all View props', description: 'The wrapper accepts every prop of View.' },
      ],
    },
  ],
};
