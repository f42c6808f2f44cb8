import type { ComponentProps } from 'react';

import { Item, ItemsGroup, useTheme } from '@/design_system';

type Tile = Pick<ComponentProps<typeof Item>, 'title' | 'description' | 'leftElement' | 'size' | 'testID'>;

/** Letters that half the width of a phone holds. */
const ROOM = { S: 15, M: 13, L: 11 };

/** Nothing breaks a sum but its own figures: "$ 25.000,0", "0 COP". */
const isTooLong = ({ title = '', size = 'S' }: Tile): boolean =>
  [title].flat().some((line) => line.split(' ').some((word) => word.length > ROOM[size]));

/** Figures side by side, equally wide, or below each other; what isn't there leaves its room to the others. */
export const TileRow = ({ tiles }: { tiles: readonly (Tile | false)[] }) => {
  const { theme } = useTheme();
  const gap = theme.spacingItemsGroup;
  const isRow = !tiles.some((tile) => tile && isTooLong(tile));
  return (
    <ItemsGroup direction={isRow ? 'row' : 'column'} sharpBorder columnGap={gap} rowGap={gap}>
      {tiles.map((tile, place) => tile && <Item key={place} sharpBorder {...tile} style={isRow && { flex: 1 }} />)}
    </ItemsGroup>
  );
};
