/*
 * Documents the button in its types, sizes, icon, disabled and loading states. The samples are
 * lists of prop records that one small component turns into buttons, with further props laid over
 * the whole list, so a state such as loading needs no entries of its own. The icon samples and
 * their usage text come from two separate functions, one rendering and one building a string,
 * which repeat the same choice of icons and must be changed together.
 */
import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

import { Button, type ButtonProps } from '../../components/button/Button';
import type { DocPageRecord } from '../DocPageRecord';
import { styleRow } from './propRows';

/**
 * Props in more are spread after those of the record and therefore win: with isLoading passed
 * once, each button in the list loads. For the same reason a type or children passed here would
 * replace that of each record. The index is a sufficient key because the lists are fixed and not
 * reordered.
 */
const Buttons = ({ buttons, ...more }: { buttons: readonly ButtonProps[] } & ButtonProps) =>
  buttons.map((button, index) => <Button key={index} {...button} {...more} />);

const TYPES: ButtonProps[] = [
  { type: 'primary', children: 'Primary Button' },
  { type: 'secondary', children: 'Secondary Button' },
  { type: 'text', children: 'Text Button' },
  { type: 'danger', children: 'Danger Button' },
];

/**
 * The first primary and the first secondary record set no size and rely on the default, L, to
 * match their labels.
 */
const SIZES: ButtonProps[] = [
  { type: 'primary', children: 'Primary L' },
  { type: 'primary', size: 'M', children: 'Primary M' },
  { type: 'secondary', children: 'Secondary L' },
  { type: 'secondary', size: 'M', children: 'Secondary M' },
  { type: 'text', size: 'L', children: 'Button Text' },
  { type: 'text', size: 'M', children: 'Button Text' },
  { type: 'danger', size: 'L', children: 'Button Danger' },
  { type: 'danger', size: 'M', children: 'Button Danger' },
];

/**
 * None of these records sets isLoading; the page adds it to the whole list. The secondary ones
 * carry a loadingText and the primary ones do not, so both ways of loading appear in each size.
 */
const LOADING: ButtonProps[] = [
  { type: 'primary', children: 'Primary Button' },
  { type: 'secondary', children: 'Secondary Button', loadingText: 'Loading text' },
  { type: 'primary', size: 'M', children: 'Primary Button' },
  { type: 'secondary', size: 'M', children: 'Button', loadingText: 'Loading text' },
];

/**
 * Adds an icon to each record of TYPES without changing the shared list, since the spread copies
 * the record first. The secondary button gets the forward caret on its right, the other three the
 * back caret on their left. Rendered with disabled, more holds disabled as true and reaches all
 * four buttons through Buttons.
 */
const WithIcons = (more: ButtonProps) => {
  // Caret names state a direction, not a meaning, so they swap in a right-to-left layout: back is
  // caret-right there and caret-left otherwise. The direction is asked for on rendering, not once
  // at module load.
  const back = isRTLEnabled() ? 'caret-right' : 'caret-left';
  const forward = isRTLEnabled() ? 'caret-left' : 'caret-right';
  return (
    <Buttons
      buttons={TYPES.map((button) => ({
        ...button,
        ...(button.type === 'secondary' ? { rightIcon: forward } : { leftIcon: back }),
      }))}
      {...more}
    />
  );
};

/**
 * The value of more is placed directly after the last prop, so it must bring its own leading
 * space: ' disabled' turns leftIcon={back} into leftIcon={back} disabled.
 */
const withIcons = (more: string) => `
import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

const back = isRTLEnabled() ? 'caret-right' : 'caret-left';
const forward = isRTLEnabled() ? 'caret-left' : 'caret-right';

<Button type="primary" leftIcon={back}${more}>Primary Button</Button>
<Button type="secondary" rightIcon={forward}${more}>Secondary Button</Button>
<Button type="text" leftIcon={back}${more}>Text Button</Button>
<Button type="danger" leftIcon={back}${more}>Danger Button</Button>`;

export const ButtonPage: DocPageRecord = {
  title: 'Button',
  blocks: [
    { text: 'Buttons let users take actions and make choices with a single tap.' },

    { heading: 'Types' },
    { text: 'A button has one of four types, from the main action of a screen to one that deletes.', gap: 's' },
    { example: () => <Buttons buttons={TYPES} />, layout: 'start' },

    { heading: 'Sizes' },
    { text: 'The sizes are "M" and "L"; "L" is the default.', gap: 's' },
    { example: () => <Buttons buttons={SIZES} />, layout: 'start' },

    { heading: 'With icon' },
    {
      text: 'A button can show an icon on its left or right side. The example takes a right-to-left layout into account.',
      gap: 's',
    },
    { showcase: () => <WithIcons />, layout: 'start' },
    { snippet: withIcons('') },

    { heading: 'Disabled' },
    { showcase: () => <WithIcons disabled />, layout: 'start' },
    { snippet: withIcons(' disabled') },

    { heading: 'Loading' },
    {
      text: 'A button can show that its work is under way. While it does, its "onPress" handler is not run.',
      gap: 's',
    },
    { showcase: () => <Buttons buttons={LOADING} isLoading />, layout: 'start' },
    {
      snippet: `
<Button type="primary" isLoading>Primary Button</Button>
<Button type="secondary" isLoading loadingText="Loading text">Secondary Button</Button>
<Button type="primary" size="M" isLoading>Primary Button</Button>
<Button type="secondary" size="M" isLoading loadingText="Loading text" loaderType="circle">Button</Button>`,
    },

    {
      api: [
        {
          name: 'type',
          options: '"primary" | "secondary" | "text" | "danger"',
          default: 'primary',
          description: 'The kind of button.',
        },
        { name: 'size', options: '"M" | "L"', default: 'L', description: "The button's size." },
        { name: 'leftIcon', options: 'GlyphName', description: 'The icon on the left side.' },
        { name: 'rightIcon', options: 'GlyphName', description: 'The icon on the right side.' },
        {
          name: 'isLoading',
          options: 'boolean',
          description: 'Puts the button into its loading state and stops its press events.',
        },
        { name: 'loadingText', options: 'string', description: 'The text shown while loading.' },
        {
          name: 'loaderType',
          options: 'check Loader component types',
          default: 'Theme loader type',
          description: "The kind of loader, in place of the theme's.",
        },
        styleRow('Custom styles for the button.'),
        { name: 'all Pressable props', description: 'Every prop of Pressable can be used.' },
      ],
    },
  ],
};
