/*
 * Builds the documentation record for the select, with live samples that share one stateful
 * wrapper and snippets written as text. The wrapper owns the chosen value and hands its setter to
 * the select; each showcase adds just the props it wants to demonstrate. The live selects draw on
 * a generated list of ten options, while the snippets spell out four to stay short. Live code and
 * snippet text are independent, so both need editing when the sample changes.
 */
import { useState } from 'react';

import { Select, type SelectProps } from '../../components/select/Select';
import { useTheme } from '../../theme/useTheme';
import type { DocPageRecord } from '../DocPageRecord';
import { flagRow } from './propRows';

/**
 * The index starts at 0 and the names at 1, so index 0 gives 'Option 1' with value 'option1' and
 * index 9 gives 'Option 10' with 'option10'. The values are distinct, which lets a stored value
 * identify one option.
 */
const ITEMS = Array.from({ length: 10 }, (_, index) => ({
  label: `Option ${index + 1}`,
  value: `option${index + 1}`,
}));

/** A select that keeps its choice. */
const Example = (props: Partial<SelectProps<string>>) => {
  // The state is undefined until a choice is made. The wrapper's props are spread after its own,
  // so a caller that passes value, setValue, items or label replaces the default given here.
  const [value, setValue] = useState<string>();
  return <Select label="Label" items={ITEMS} value={value} setValue={setValue} {...props} />;
};

/**
 * Each Example holds its own state, so a choice in one select leaves the other unchanged even
 * though they share ITEMS.
 */
const TwoSelects = () => {
  // The theme comes from a hook, which has to run during a render; the page record is built at
  // module load and could not call it.
  const { theme } = useTheme();
  return (
    <>
      <Example style={{ marginBottom: theme.spacingM - theme.spacingS }} />
      <Example />
    </>
  );
};

/**
 * This is source text for two snippets, not data for a live select. Its inner lines have four
 * spaces and its closing bracket two, so that it lines up once inserted after useState( in the
 * indented component body.
 */
const FOUR_ITEMS = `[
    { label: 'Option 1', value: 'option1' },
    { label: 'Option 2', value: 'option2' },
    { label: 'Option 3', value: 'option3' },
    { label: 'Option 4', value: 'option4', disabled: true },
  ]`;

export const SelectPage: DocPageRecord = {
  title: 'Select',
  blocks: [
    { text: 'The Select component is a form element that allows users to select an option from a list.' },

    { heading: 'State management' },
    {
      text: 'The Select form component requires a list with items and provides several event handlers, that allow full control on its value.',
      gap: 's',
    },
    { showcase: () => <Example placeholder="Select Option" /> },
    {
      snippet: `
const Example = () => {
  const [value, setValue] = useState<string>();
  const [items] = useState([
    { label: 'Option 1', value: 'option1' },
    { label: 'Option 2', value: 'option2' },
    { label: 'Option 3', value: 'option3' },
    { label: 'Option 4', value: 'option4' },
  ]);
  return (
    <Select
      placeholder="Select Option"
      label="Label"
      value={value}
      items={items}
      setValue={setValue}
    />
  );
};`,
    },

    { heading: 'Validity styles' },
    {
      text: 'Error styles can be toggled and error message can be provided in cases, where the Select should be highlighted as invalid.',
      gap: 's',
    },
    { showcase: () => <Example error errorMessage="Validation text" /> },
    {
      snippet: `
const Example = () => {
  const [value, setValue] = useState<string>();
  const [items] = useState(${FOUR_ITEMS});
  return (
    <Select
      label="Label"
      error
      errorMessage="Validation text"
      value={value}
      items={items}
      setValue={setValue}
    />
  );
};`,
    },

    { heading: 'Disabled' },
    { showcase: () => <Example disabled /> },
    {
      snippet: `
const Example = () => {
  const [value, setValue] = useState<string>();
  const [items] = useState(${FOUR_ITEMS});
  return <Select label="Label" disabled value={value} items={items} setValue={setValue} />;
};`,
    },

    { heading: 'Multiple Selects' },
    { showcase: TwoSelects },
    {
      snippet: `
const Example = () => {
  const [first, setFirst] = useState<string>();
  const [firstItems] = useState([…]);
  const [second, setSecond] = useState<string>();
  const [secondItems] = useState([…]);
  return (
    <>
      <Select
        label="Label"
        value={first}
        items={firstItems}
        setValue={setFirst}
        zIndex={3000}
        zIndexInverse={1000}
        style={{ marginBottom: theme.spacingM }}
      />
      <Select
        label="Label"
        value={second}
        items={secondItems}
        setValue={setSecond}
        zIndex={2000}
        zIndexInverse={2000}
      />
    </>
  );
};`,
    },

    { heading: 'API' },
    {
      api: [
        { name: 'label', options: 'string', default: '', description: 'The text to use for the label.' },
        flagRow('error', 'Whether to render the Select with error styles.'),
        { name: 'errorMessage', options: 'string', default: '', description: 'The text to use for the error message.' },
        { name: 'containerTestID', options: 'string', description: 'Set testID to component container.' },
      ],
    },
  ],
};
