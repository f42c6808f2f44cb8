/*
 * Builds the documentation record for the Item component, ordered from plain rows to the small,
 * medium and large sizes. SmallItems holds the state for its toggle and checkbox, while
 * LargerItems draws one set of rows for whichever size it is given. The source text for medium and
 * large comes from largerItems, a function that fills the size into a template. Live rows and
 * template are separate, sharing just the two sample texts, so a changed row has to be edited in
 * both.
 */
import { useState } from 'react';

import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

import { Button } from '../../components/button/Button';
import { ButtonIcon } from '../../components/button_icon/ButtonIcon';
import { Checkbox } from '../../components/checkbox/Checkbox';
import { Icon } from '../../components/icon/Icon';
import { Item, type ItemProps } from '../../components/item/Item';
import { Toggle } from '../../components/toggle/Toggle';
import { Typography } from '../../components/typography/Typography';
import { useTheme } from '../../theme/useTheme';
import type { DocPageRecord } from '../DocPageRecord';
import { cornerRows, flagRow } from './propRows';

/**
 * Used by the live rows and by the snippet template, so both show the same words. The template
 * puts it between double quotes without escaping, so a double quote in the text would break the
 * displayed JSX.
 */
const LONG_TEXT = 'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do tempor in.';
/**
 * Falls under the same quoting rule as the long text.
 */
const SHORT_TEXT = 'Lorem ipsum dolor sit amets.';

/**
 * A function, not a constant, so that the layout direction is read when a row renders rather than
 * once when the module loads. In a right-to-left layout it gives caret-left, otherwise
 * caret-right, so the arrow points towards the end of the row.
 */
const forwardChevron = () => (isRTLEnabled() ? 'caret-left' : 'caret-right');

/**
 * React elements are immutable descriptions, so one element can be placed in many rows. This works
 * at module level because it needs no theme colour; icons that do are built inside the components.
 */
const medal = <Icon size="M" icon="medal-light" />;
const location = <Icon size="M" icon="map-pin-light" />;
/**
 * Has no onPress, since the samples are about where the button sits in a row.
 */
const primaryButton = (
  <Button type="primary" size="M">
    Button
  </Button>
);

/**
 * A component rather than a shared element like primaryButton, because its chevron depends on the
 * layout direction and must be worked out on each render.
 */
const MoreButton = () => (
  <Button type="text" size="M" rightIcon={forwardChevron()}>
    More
  </Button>
);

/**
 * Must be rendered by React and not called at module level, as it uses the theme and two state
 * hooks.
 */
const SmallItems = () => {
  const { theme } = useTheme();
  // The toggle and the checkbox have separate states, so pressing one leaves the other as it is.
  // The setters are handed over directly as onPress, so the value with which Toggle or Checkbox
  // calls them becomes the new state.
  const [isOn, setOn] = useState(false);
  const [isTicked, setTicked] = useState(false);
  // Shared by the three large rows at the end. It is spread after their own props, so a title or
  // description added here would override the one written on each row.
  const more = { leftElement: medal, hint: 'Hint text', rightElement: <MoreButton /> };

  // The first seven rows give no size and so use the default S; the last three ask for L to make
  // room for a description and a hint.
  return (
    <>
      <Item title="Title" leftElement={medal} />
      <Item
        title="Title"
        leftElement={medal}
        rightElement={
          <Typography type="controlLarge" bold>
            Value
          </Typography>
        }
      />
      <Item
        title="Title"
        leftElement={medal}
        rightElement={<ButtonIcon accessibilityLabel="Delete" icon="trash-light" />}
      />
      <Item
        title="Title"
        leftElement={medal}
        rightElement={<Toggle accessibilityLabel="Title" size="M" checked={isOn} onPress={setOn} />}
      />
      <Item
        title="Title"
        leftElement={medal}
        rightElement={<Checkbox accessibilityLabel="Title" checked={isTicked} onPress={setTicked} />}
      />
      <Item title="Title" leftElement={medal} rightElement={primaryButton} />
      <Item
        title="Title"
        leftElement={<Icon size="M" icon="circle-fill" iconColor={theme.colorSuccess} />}
        rightElement={<MoreButton />}
      />
      <Item size="L" title="Title" description="Some description" {...more} />
      <Item
        size="L"
        title="Title"
        description="Some red colored description"
        descriptionStyle={{ color: theme.colorDanger }}
        {...more}
      />
      <Item size="L" title="Title" reverseTitle description="Reversed title" {...more} />
    </>
  );
};

/**
 * Draws the same six rows for M and L, so the two sections of the page can be compared row by row.
 * Size is passed to every row, and a row added here shows up in both sections.
 */
const LargerItems = ({ size }: Pick<ItemProps, 'size'>) => {
  const { theme } = useTheme();
  // Only the row with the short description has an onPress, paired with a chevron that signals it
  // can be pressed. The handler just writes to the console.
  return (
    <>
      <Item size={size} title="Title" description={LONG_TEXT} leftElement={location} />
      <Item size={size} title="Title" reverseTitle description={LONG_TEXT} leftElement={location} />
      <Item size={size} title="Title" description={LONG_TEXT} />
      <Item
        size={size}
        title="Title"
        description={SHORT_TEXT}
        leftElement={location}
        rightElement={<Icon size="M" icon={forwardChevron()} iconColor={theme.colorPrimary} />}
        onPress={() => console.log('Pressed')}
      />
      <Item size={size} title="Title" description="Lorem ipsum." leftElement={location} rightElement={primaryButton} />
      <Item size={size} title="****3456" hint="Pay via" leftElement={location} rightElement={primaryButton} />
    </>
  );
};

/**
 * Returns source text, not elements. With 'M' each item in the string starts with size="M", with
 * 'L' with size="L". Only a dollar sign before a brace inserts a value, so the plain braces of the
 * JSX stay as written. The chevron is spelled caret-right in the text, whereas the live row picks
 * it by direction.
 */
const largerItems = (size: 'M' | 'L') => `
const location = <Icon size="M" icon="map-pin-light" />;

<Item
  size="${size}"
  title="Title"
  description="${LONG_TEXT}"
  leftElement={location}
/>
<Item
  size="${size}"
  title="Title"
  description="${LONG_TEXT}"
/>
<Item
  size="${size}"
  title="Title"
  description="${SHORT_TEXT}"
  leftElement={location}
  rightElement={<Icon size="M" icon="caret-right" iconColor={theme.colorPrimary} />}
  onPress={() => console.log('Pressed')}
/>
<Item
  size="${size}"
  title="Title"
  description="Lorem ipsum."
  leftElement={location}
  rightElement={<Button size="M">Button</Button>}
/>
<Item
  size="${size}"
  title="Title"
  hint="Lorem ipsum"
  leftElement={location}
  rightElement={<Button size="M">Button</Button>}
/>`;

/**
 * SmallItems is handed over as it is, while LargerItems sits in an arrow function because it needs
 * a size. Both largerItems calls run once, when the module loads.
 */
export const ItemPage: DocPageRecord = {
  title: 'Item',
  blocks: [
    { text: 'Shows information and actions. It comes in the sizes S and L, and its inner structure can vary.' },

    { heading: 'Plain' },
    { example: () => <Item title="Title" /> },

    { heading: 'Plain with title color' },
    { example: ({ colorInfo }) => <Item title="Title" titleStyle={{ color: colorInfo }} /> },

    { heading: 'Small Item with different internal structures' },
    { text: 'Items of size S can hold elements on their left and right sides.', gap: 's' },
    { showcase: SmallItems },
    {
      snippet: `
const medal = <Icon size="M" icon="medal-light" />;
const [isOn, setOn] = useState(false);
const [isTicked, setTicked] = useState(false);

<Item title="Title" leftElement={medal} />
<Item
  title="Title"
  leftElement={medal}
  rightElement={<Typography type="controlLarge" bold>Value</Typography>}
/>
<Item title="Title" leftElement={medal} rightElement={<ButtonIcon icon="trash-light" />} />
<Item
  title="Title"
  leftElement={medal}
  rightElement={<Toggle size="M" checked={isOn} onPress={setOn} />}
/>
<Item
  title="Title"
  leftElement={medal}
  rightElement={<Checkbox checked={isTicked} onPress={setTicked} />}
/>
<Item title="Title" leftElement={medal} rightElement={<Button size="M">Button</Button>} />
<Item
  title="Title"
  leftElement={<Icon size="M" icon="circle-fill" iconColor={theme.colorSuccess} />}
  rightElement={<Button type="text" size="M" rightIcon="caret-right">More</Button>}
/>`,
    },

    { heading: 'Medium Item with different internal structures' },
    { showcase: () => <LargerItems size="M" /> },
    { snippet: largerItems('M') },

    { heading: 'Large Item with different internal structures' },
    { showcase: () => <LargerItems size="L" /> },
    { snippet: largerItems('L') },

    { heading: 'API' },
    {
      api: [
        { name: 'size', options: "'S' | 'M' | 'L'", default: "'S'", description: "Sets the item's size." },
        { name: 'title', options: 'string | string[]', description: 'Sets the title.' },
        { name: 'titleStyle', options: 'StylePropsType', description: "Sets the title's colour." },
        { name: 'description', options: 'string', description: 'Sets the description.' },
        { name: 'descriptionStyle', options: 'StylePropsType', description: "Sets the description's colour." },
        flagRow('reverseTitle', 'Places the title above the description.'),
        { name: 'hint', options: 'string', description: 'Sets the hint.' },
        { name: 'leftElement', options: 'ReactElement', description: 'The element shown on the left side.' },
        { name: 'rightElement', options: 'ReactElement', description: 'The element shown on the right side.' },
        ...cornerRows(),
        { name: 'all Pressable props', description: "The item's wrapper element accepts every prop of Pressable." },
      ],
    },
  ],
};
