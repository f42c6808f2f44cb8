/*
 * Builds the documentation record for ItemsGroup around one live sample, Group, which stacks two
 * identical items with the theme's spacing between them.
 */
import { Item } from '../../components/item/Item';
import { ItemsGroup } from '../../components/items_group/ItemsGroup';
import { useTheme } from '../../theme/useTheme';
import type { DocPageRecord } from '../DocPageRecord';
import { cornerRows, styleRow } from './propRows';

const Group = () => {
  // The spacing comes from the theme, so Group has to run as part of a React render.
  const { theme } = useTheme();
  // One element is used twice. Both uses are fixed positions in the JSX, so neither needs a key.
  const address = (
    <Item
      size="L"
      sharpBorder
      title="28 Harbour str."
      description="Enter through the gate, keep left and go down to leve…"
    />
  );
  // The gap has to be passed explicitly, because rowGap defaults to 0 and the items would
  // otherwise touch.
  return (
    <ItemsGroup rowGap={theme.spacingItemsGroup}>
      {address}
      {address}
    </ItemsGroup>
  );
};

export const ItemsGroupPage: DocPageRecord = {
  title: 'ItemsGroup',
  blocks: [
    { text: 'A simple layout block that wraps Items and rounds their corners as one whole.', gap: 's' },
    { text: 'The spacing between the elements inside must be the theme\'s "spacingItemsGroup" constant.' },
    { showcase: Group },
    {
      snippet: `
const { theme } = useTheme();

<ItemsGroup>
  <Item sharpBorder style={{ marginBottom: theme.spacingItemsGroup }} />
  <Item sharpBorder />
</ItemsGroup>`,
    },

    { heading: 'API' },
    {
      api: [
        { name: 'direction', options: 'row | column', default: 'column', description: "Sets the group's direction." },
        { name: 'rowGap', options: 'number', default: '0', description: 'Sets the gap between rows.' },
        { name: 'columnGap', options: 'number', default: '0', description: 'Sets the gap between columns.' },
        ...cornerRows('false'),
        styleRow('Custom styles for the group.'),
      ],
    },
  ],
};
