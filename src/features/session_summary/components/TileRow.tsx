import type { ComponentProps } from 'react';

import { Item, ItemsGroup, useTheme } from '@/design_system';

type Tile = Pick<ComponentProps<typeof Item>, 'title' | 'description' | 'leftElement' | 'size' | 'testID'>;

/** Figures side by side, equally wide; what isn't there leaves its room to the others. */
export const TileRow = ({ tiles }: { tiles: readonly (Tile | false)[] }) => {
  const { theme } = useTheme();
  return (
    <ItemsGroup direction="row" sharpBorder columnGap={theme.spacingItemsGroup}>
      {tiles.map((tile, place) => tile && <Item key={place} sharpBorder {...tile} style={{ flex: 1 }} />)}
    </ItemsGroup>
  );
};
