/*
 * Builds the documentation record for the slider, pairing stateful live samples with generated
 * source text. The live sliders are controlled: a move calls onValueChange, the sample stores the
 * result, and the next render passes it back as value. Example covers the plain cases, Stepped
 * adds rounding, and Labels keeps three sliders whose tooltips repeat their own values. For the
 * snippets, source wraps a starting value and some prop lines in a fixed component text, so most
 * live samples and their snippets match only while both are edited together.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Slider, type SliderProps } from '../../components/slider/Slider';
import { SliderSlotValue } from '../../components/slider/SliderSlotValue';
import { useTheme } from '../../theme/useTheme';
import { TextLink } from '../blocks/TextLink';
import type { DocPageRecord } from '../DocPageRecord';
import { flagRow } from './propRows';

/** A slider that keeps its value. */
const Example = ({ value: first, ...props }: Partial<SliderProps> & { value: SliderProps['value'] }) => {
  // The incoming value is merely the starting state; a later change of that prop does not move the
  // slider. It is taken out of props before the spread, because otherwise the spread at the end
  // would put the starting value back over the state and the thumb could not keep its new
  // position. The remaining props do win over the defaults, including the limits 1 and 20. A
  // number or an array is stored as it arrives, so one wrapper serves single and range sliders.
  const [value, setValue] = useState(first);
  return (
    <Slider aria-label="Value" minimumValue={1} maximumValue={20} value={value} onValueChange={setValue} {...props} />
  );
};

/**
 * Keeps floating point noise out of the state when moving in steps of 0.1. The inner Number turns
 * the reported value into a single number, toFixed(2) rounds it to text, and the outer Number
 * makes it numeric again: 10.100000000000001 becomes '10.10' and then 10.1. Two decimals are finer
 * than the step, so no step is lost. This suits one thumb only, as Number of a two-element array
 * is NaN.
 */
const Stepped = () => {
  // The start value of 10 lies inside the limits of 1 and 20, and the state stays a number because
  // the handler converts before storing.
  const [value, setValue] = useState(10);
  return (
    <Slider
      aria-label="Value"
      minimumValue={1}
      maximumValue={20}
      step={0.1}
      value={value}
      onValueChange={(changed) => setValue(Number(Number(changed).toFixed(2)))}
    />
  );
};

/**
 * Shows the label with one, two and three slots filled. In each slider slot1 receives that
 * slider's state, so its text changes as the thumb moves, while the 15 and 7 in the other slots
 * are constants. The third slider also sets highlightPoint to 8 on a track from 1 to 70 and turns
 * its two upper slots vertical.
 */
const Labels = () => {
  // The theme supplies both the gap between the sliders and the margin below the group, so the
  // spacing follows the active theme.
  const { theme } = useTheme();
  // Each slider has its own state, so moving one leaves the others and their labels alone. The
  // handlers convert with Number because the callback may deliver a number or an array, while
  // SliderSlotValue takes a string or a number.
  const [one, setOne] = useState(10);
  const [two, setTwo] = useState(10);
  // This one starts at 30, which fits its upper limit of 70 but would lie beyond the 20 of the
  // first slider.
  const [three, setThree] = useState(30);
  return (
    <View style={{ gap: theme.spacingL, marginBottom: theme.spacingL }}>
      <Slider
        aria-label="Value"
        value={one}
        onValueChange={(value) => setOne(Number(value))}
        minimumValue={1}
        maximumValue={20}
        labelContent={{ slot1: <SliderSlotValue value={one} postfix="kWh" /> }}
      />
      <Slider
        aria-label="Value"
        value={two}
        onValueChange={(value) => setTwo(Number(value))}
        minimumValue={1}
        maximumValue={30}
        labelContent={{
          slot1: <SliderSlotValue value={two} postfix="kWh" />,
          slot2: <SliderSlotValue value={15} postfix="kWh" />,
        }}
      />
      <Slider
        aria-label="Value"
        value={three}
        onValueChange={(value) => setThree(Number(value))}
        minimumValue={1}
        maximumValue={70}
        highlightPoint={8}
        labelContent={{
          slot1: <SliderSlotValue value={three} postfix="kWh" />,
          slot2: <SliderSlotValue isVertical value={15} postfix="kWh" />,
          slot3: <SliderSlotValue isVertical value={7} postfix="kWh" />,
        }}
      />
    </View>
  );
};

/** The source of a component around one slider. */
const source = (first: string, slider: string) => `
const Example = () => {
  const [value, setValue] = useState(${first});
  return (
    <Slider
      value={value}
      ${slider}
      minimumValue={1}
      maximumValue={20}
    />
  );
};`;

/**
 * This is text for the snippets, not a handler that runs. It serves the single-value snippets
 * without rounding; the range snippet keeps the array with a cast instead, since Number([5, 15])
 * would give NaN. Where another prop comes first, the caller joins the two with a line break and
 * six spaces, matching the indent of the props inside source.
 */
const STORE_NUMBER = 'onValueChange={(changed) => setValue(Number(changed))}';

/**
 * The snippets are assembled once, when the module loads. For the range slider, source('[5, 15]',
 * …) puts the array into useState and the handler line between value and minimumValue. The first
 * text block is JSX rather than a string because it holds a link; its {' '} keeps the space before
 * the link, which JSX would otherwise drop at the line end.
 */
export const SliderPage: DocPageRecord = {
  title: 'Slider',
  blocks: [
    {
      text: (
        <>
          A slider for value picking, built on top of{' '}
          <TextLink url="https://github.com/software-mansion/react-native-gesture-handler">
            &apos;react-native-gesture-handler&apos;
          </TextLink>
          .
        </>
      ),
    },

    { heading: 'Minimal setup' },
    {
      text: 'In order to render correctly, the Slider needs a value, value change handler (so that it is controlled) and minimum and maximum value boundaries.',
      gap: 's',
    },
    { showcase: () => <Example value={10} /> },
    { snippet: source('10', STORE_NUMBER) },

    { heading: 'Range Slider' },
    { text: 'The component transforms into a range Slider, when an array of values is passed.', gap: 's' },
    { showcase: () => <Example value={[5, 15]} /> },
    { snippet: source('[5, 15]', 'onValueChange={(changed) => setValue(changed as number[])}') },

    { heading: 'Custom step' },
    {
      text: 'The step can be modified according to the requirements. Due to specifics of the underlying library sometimes the calculations for the Slider value can return numbers with huge floating point offset. It is therefore advised to keep control on the value format.',
      gap: 's',
    },
    { showcase: Stepped },
    {
      snippet: source(
        '10',
        'step={0.1}\n      onValueChange={(changed) => setValue(Number(Number(changed).toFixed(2)))}',
      ),
    },

    { heading: 'Highlighted sector' },
    { text: 'A specific sector of the Slider track can be marked and highlighted.', gap: 's' },
    { showcase: () => <Example value={10} highlightPoint={8} /> },
    { snippet: source('10', `highlightPoint={8}\n      ${STORE_NUMBER}`) },

    { heading: 'Above-thumb Label' },
    {
      text: 'There are three supported layouts for the label (tooltip-like) element above the thumb of the Slider. The "labelContent" prop receives an object with 3 slots. Depending on their values, the label is rendered with different structure.',
      gap: 's',
    },
    {
      text: 'NOTE: Although the slots of "labelContent" accept any elements, the SliderSlotValue component is strongly recommended: its styles suit the requirements of the Design System best. Its API table follows below.',
    },
    { text: 'If the label is not provided, its default content is the value of the Slider.', gap: 's' },
    { showcase: Labels },
    {
      snippet: `
const Example = () => {
  const [one, setOne] = useState(10);
  const [two, setTwo] = useState(10);
  const [three, setThree] = useState(30);
  return (
    <>
      <Slider
        value={one}
        onValueChange={(value) => setOne(Number(value))}
        minimumValue={1}
        maximumValue={20}
        labelContent={{ slot1: <SliderSlotValue value={one} postfix="kWh" /> }}
        style={{ marginBottom: theme.spacingL }}
      />
      <Slider
        value={two}
        onValueChange={(value) => setTwo(Number(value))}
        minimumValue={1}
        maximumValue={30}
        labelContent={{
          slot1: <SliderSlotValue value={two} postfix="kWh" />,
          slot2: <SliderSlotValue value={15} postfix="kWh" />,
        }}
        style={{ marginBottom: theme.spacingL }}
      />
      <Slider
        value={three}
        onValueChange={(value) => setThree(Number(value))}
        minimumValue={1}
        maximumValue={70}
        highlightPoint={8}
        labelContent={{
          slot1: <SliderSlotValue value={three} postfix="kWh" />,
          slot2: <SliderSlotValue isVertical value={15} postfix="kWh" />,
          slot3: <SliderSlotValue isVertical value={7} postfix="kWh" />,
        }}
        style={{ marginBottom: theme.spacingL }}
      />
    </>
  );
};`,
    },

    { heading: 'Disabled' },
    { text: 'The Slider can be made disabled.', gap: 's' },
    { showcase: () => <Example value={10} disabled /> },
    { snippet: source('10', `disabled\n      ${STORE_NUMBER}`) },

    { heading: 'SliderSlotValue API' },
    {
      api: [
        { name: 'value', options: 'string | number', description: 'The main text, rendered bold.' },
        { name: 'postfix', options: 'string', description: 'Postfix tiny text.' },
        flagRow('isVertical', 'Sets the text container orientation.'),
        { name: 'all View props', description: 'The SliderSlotValue wrapper element supports all View props.' },
      ],
      gap: 'm',
    },

    { heading: 'Slider API' },
    {
      api: [
        {
          name: 'value',
          options: 'number | number []',
          description:
            'The value of the Slider, that defines the thumb position. An array of numbers as value will create a range slider.',
        },
        {
          name: 'onValueChange',
          options: '(newValue: number | number[]) => void',
          description: 'Callback for value changes after the thumb has been moved.',
        },
        { name: 'minimumValue', options: 'number', description: 'The starting value of the track.' },
        { name: 'maximumValue', options: 'number', description: 'The final value of the track.' },
        { name: 'step', options: 'number', default: '1', description: 'Defines the sliding step.' },
        { name: 'highlightPoint', options: 'number', description: 'Sets the boundary of the highlighted zone.' },
        {
          name: 'labelContent',
          options: '{\n\tslot1: ReactNode;\n\tslot2?: ReactNode;\n\tslot3?: ReactNode;\n}',
          description:
            'Custom content for the different slots in the label, rendered above the Slider thumb.\n\n\t\t\t\tslot1 is shown in the bottom of the tooltip, taking the whole width.\n\t\t\t\tslot2 is rendered above slot1. If there are 3 slots, slot2 is rendered in the top left position.\n\t\t\t\tslot3 is rendered only if the other 2 slots are already filled and is placed in the top right position.',
        },
        flagRow('disabled', ' Makes the Slider disabled.'),
        { name: 'all View props', description: 'The Slider wrapper element supports all View props.' },
      ],
    },
  ],
};
