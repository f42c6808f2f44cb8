/*
 * Builds the documentation record for the Input component. Most samples are fixed elements that
 * switch on one feature at a time through props, such as an icon, hidden text or a set height.
 * Bound is the exception: it owns state and shows how a parent keeps the text. The property table
 * closes the page, with flagRow supplying the rows of the boolean props.
 */
import { useState } from 'react';

import { Input } from '../../components/input/Input';
import type { DocPageRecord } from '../DocPageRecord';
import { flagRow } from './propRows';

/**
 * The snippet below repeats this body by hand under the name Example, so a change here does not
 * reach the code that readers see.
 */
const Bound = () => {
  // The text makes a round trip: typing calls onChangeText, setText stores the new string, and the
  // next render hands it back as value. Without the handler the stored text would never follow the
  // typing.
  const [text, setText] = useState('');
  return <Input label="Label" keyboardType="name-phone-pad" value={text} onChangeText={setText} />;
};

/**
 * Bound is passed as a function because it uses a hook, which has to run while React renders.
 */
export const InputPage: DocPageRecord = {
  title: 'Input',
  blocks: [
    { text: 'A component that lets users enter text.' },

    { heading: 'State management' },
    { text: "The Input is built on React Native's TextInput.", gap: 's' },
    { showcase: Bound },
    {
      snippet: `
const Example = () => {
  const [text, setText] = useState('');
  return <Input label="Label" keyboardType="name-phone-pad" value={text} onChangeText={setText} />;
};`,
    },

    { heading: 'Icon support' },
    { text: 'An icon can be set on the right side.', gap: 's' },
    { example: () => <Input label="Label" keyboardType="name-phone-pad" icon="magnifying-glass" /> },

    { heading: 'Hidden content' },
    { text: 'The field can hide what is typed into it, for private values such as passwords.', gap: 's' },
    { example: () => <Input label="Label" keyboardType="name-phone-pad" secureTextEntry /> },

    { heading: 'Disabled' },
    { example: () => <Input label="Label" value="Text" disabled /> },

    { heading: 'Validity styles' },
    { text: 'The field can switch to success or error styles.', gap: 's' },
    {
      // Nothing is validated here: success and error are constants set by the caller. The second
      // field combines secureTextEntry with success to show that both can be set together, and
      // errorMessage is given only beside error.
      example: () => (
        <>
          <Input label="Label" keyboardType="name-phone-pad" success />
          <Input label="Label" keyboardType="name-phone-pad" secureTextEntry success />
          <Input label="Label" keyboardType="name-phone-pad" error errorMessage="Validation text" />
        </>
      ),
    },

    { heading: 'Textarea' },
    { text: 'With "multiline" and "inputHeight" the field becomes a text area.', gap: 's' },
    { example: () => <Input label="Label" keyboardType="name-phone-pad" multiline inputHeight={200} /> },

    { heading: 'Overriden defaults' },
    {
      text: 'By default TextInput capitalises text on iOS. The Input turns this off for the keyboard type "email-address".',
    },
    { text: 'This is only the default: the capitalisation can still be set with "autoCapitalize".' },

    { heading: 'API' },
    {
      api: [
        { name: 'label', options: 'string', description: 'The label text of the field.' },
        flagRow('disabled', 'When true, the user cannot interact with the field.'),
        flagRow('error', 'Whether the field takes the error style.'),
        { name: 'errorMessage', options: 'string', description: 'The error text.' },
        flagRow('success', 'Whether the field takes the success style.'),
        { name: 'icon', options: 'GlyphName', description: 'A glyph of the icon set on the right side.' },
        { name: 'inputHeight', options: 'number', description: 'The height of the field.' },
        {
          name: 'formControlRef',
          options: 'Ref<TextInput>',
          description: 'Hands out the reference of the inner text field.',
        },
        { name: 'containerTestID', options: 'string', description: 'Test identifier of the container.' },
        { name: 'all TextInput props', description: 'Every prop of TextInput can be used.' },
      ],
    },
  ],
};
