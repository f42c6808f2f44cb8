/*
 * Builds the documentation record for the radio button, mixing live samples, source text and a
 * props table. The state sample is a real component, because the button holds no selection of its
 * own here: a press goes to onPress, the parent stores the platform, and the next render passes
 * new checked flags down. The snippet beside it is a separate hand-written string, so a change to
 * the live sample has to be repeated there. The remaining samples pass fixed flags and need no
 * state.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { RadioButton } from '../../components/radio_button/RadioButton';
import type { DocPageRecord } from '../DocPageRecord';
import { flagRow } from './propRows';

/**
 * Both buttons compare against one state value, so at most one can be checked. Pressing iOS stores
 * 'iOS', which makes the first comparison true and the second false. The radiogroup role tells
 * assistive technology that the buttons belong together.
 */
const Platforms = () => {
  // With no initial value the state is undefined, so neither button is checked until the first
  // press. Pressing the chosen button again stores the same value, so a choice cannot be cleared.
  const [platform, setPlatform] = useState<'iOS' | 'Android'>();
  return (
    <View role="radiogroup">
      <RadioButton label="iOS" checked={platform === 'iOS'} onPress={() => setPlatform('iOS')} />
      <RadioButton label="Android" checked={platform === 'Android'} onPress={() => setPlatform('Android')} />
    </View>
  );
};

export const RadioButtonPage: DocPageRecord = {
  title: 'RadioButton',
  blocks: [
    { text: 'Form control, used for single value selection from a set of similar controls.' },

    { heading: 'State management' },
    { text: 'The RadioButton is completely controlled form element, that emits press events.', gap: 's' },
    { showcase: Platforms },
    {
      snippet: `
const Example = () => {
  const [platform, setPlatform] = useState<'iOS' | 'Android'>();
  return (
    <>
      <RadioButton label="iOS" checked={platform === 'iOS'} onPress={() => setPlatform('iOS')} />
      <RadioButton
        label="Android"
        checked={platform === 'Android'}
        onPress={() => setPlatform('Android')}
      />
    </>
  );
};`,
    },

    { heading: 'Disabled' },
    { text: 'Disabled styles and behaviour are supported by the RadioButton.', gap: 's' },
    {
      // The flags are constants and no onPress is given, so both states stay fixed side by side.
      example: () => (
        <>
          <RadioButton label="Disabled checked control" checked disabled />
          <RadioButton label="Disabled unchecked control" checked={false} disabled />
        </>
      ),
      layout: 'dense stack',
    },

    { heading: 'Error styles' },
    { text: 'There is an option to provide text for invalid RadioButton.', gap: 's' },
    {
      // Just the first button carries the message, so the text is given once for the pair.
      example: () => (
        <>
          <RadioButton label="iOS" checked={false} errorMessage="Please select a value." />
          <RadioButton label="Android" checked={false} />
        </>
      ),
      layout: 'dense stack',
    },

    { heading: 'Green color' },
    { text: 'The RadioButton will be green color when is checked.', gap: 's' },
    {
      // The same colour flag is set on both buttons, which lets the checked and unchecked looks be
      // compared.
      example: () => (
        <>
          <RadioButton label="iOS" checked isGreenColor />
          <RadioButton label="Android" checked={false} isGreenColor />
        </>
      ),
      layout: 'dense stack',
    },

    { heading: 'API' },
    {
      api: [
        { name: 'label', options: 'string', description: 'The label text of the RadioButton.' },
        flagRow('checked', 'Indicates if the RadioButton control is checked.'),
        flagRow('disabled', "If true, the user won't be able to interact with the component."),
        { name: 'onPress', options: '() => void', description: 'Called after interaction with the RadioButton.' },
        { name: 'errorMessage', options: 'string', description: 'The text to use for the error message.' },
        flagRow('isGreenColor', 'If true, the RadioButton will be green color when is checked.'),
        {
          name: 'style',
          options: 'StyleProp<ViewStyle>',
          description: 'Applies custom styles on the RadioButton wrapper.',
        },
        { name: 'containerTestID', options: 'string', description: 'Set testID to component container.' },
        { name: 'all View props', description: 'The RadioButton wrapper element supports all View props.' },
      ],
    },
  ],
};
