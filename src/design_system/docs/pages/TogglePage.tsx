import { useState } from 'react';

import { Toggle } from '../../components/toggle/Toggle';
import type { DocPageRecord } from '../DocPageRecord';
import { flagRow } from './propRows';

const Location = () => {
  const [isEnabled, setIsEnabled] = useState(false);
  return <Toggle label="Enable Location" checked={isEnabled} onPress={setIsEnabled} />;
};

const Sizes = ({ disabled }: { disabled?: boolean }) => (
  <>
    <Toggle size="M" label="Enable Location" checked={false} disabled={disabled} />
    <Toggle size="M" label="Enable Location" checked disabled={disabled} />
    <Toggle size="L" label="Enable Location" checked={false} disabled={disabled} />
    <Toggle size="L" label="Enable Location" checked disabled={disabled} />
  </>
);

export const TogglePage: DocPageRecord = {
  title: 'Toggle',
  blocks: [
    { text: 'Form control for switching between two states.' },

    { heading: 'Checked state management' },
    { text: 'The Toggle is completely controlled form element, that emits press events.', gap: 's' },
    { showcase: Location },
    {
      snippet: `
const Example = () => {
  const [isEnabled, setIsEnabled] = useState(false);
  return <Toggle label="Enable Location" checked={isEnabled} onPress={setIsEnabled} />;
};`,
    },

    { heading: 'Sizes' },
    { text: "The Toggle component sizes are : 'M' & 'L'. Default size is 'L'.", gap: 's' },
    { example: () => <Sizes />, layout: 'dense stack' },

    { heading: 'Disabled' },
    { text: 'Disabled styles and behaviour are supported by the Toggle component.', gap: 's' },
    { example: () => <Sizes disabled />, layout: 'dense stack' },

    { heading: 'Error styles' },
    { text: 'There is an option to provide text for invalid Toggle.', gap: 's' },
    {
      example: () => <Toggle size="M" label="Enable Location" checked={false} errorMessage="This field is required" />,
    },

    { heading: 'API' },
    {
      api: [
        { name: 'label', options: 'string', description: 'The label text of the Toggle.' },
        flagRow('checked', 'Indicates if the Toggle control is checked.'),
        flagRow('disabled', "If true, the user won't be able to interact with the component."),
        {
          name: 'onPress',
          options: '(isActive: boolean) => void',
          description: 'Called after interaction with the Toggle.',
        },
        { name: 'errorMessage', options: 'string', description: 'The text to use for the error message.' },
        {
          name: 'style',
          options: 'StyleProp<ViewStyle>',
          description: 'Applies custom styles on the Toggle wrapper.',
        },
        { name: 'containerTestID', options: 'string', description: 'Set testID to component container.' },
        { name: 'all View props', description: 'The Toggle wrapper element supports all View props.' },
      ],
    },
  ],
};
