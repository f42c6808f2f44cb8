import type { ComponentProps } from 'react';

import { Item, ItemsGroup, useIsNarrow, useTheme } from '@/design_system';

type Tile = Pick<ComponentProps<typeof Item>, 'title' | 'description' | 'leftElement' | 'size' | 'testID'>;

/** Letters that half the width of a phone holds, and a part of them on the smallest, or where they are large. */
const ROOM = { S: 15, M: 13, L: 11 };
const PART_IF_NARROW = 0.75;

/** Nothing breaks a sum but its own figures: "$ 25.000,0", "0 COP". */
const isTooLong = ({ title = '', size = 'S' }: Tile, part: number): boolean =>
  [title].flat().some((line) => line.split(' ').some((word) => word.length > ROOM[size] * part));

/** Figures side by side, equally wide, or below each other; what isn't there leaves its room to the others. */
export const TileRow = ({ tiles }: { tiles: readonly (Tile | false)[] }) => {
  const { theme } = useTheme();
  const gap = theme.spacingItemsGroup;
  const part = useIsNarrow() ? PART_IF_NARROW : 1;
  const isRow = !tiles.some((tile) => tile && isTooLong(tile, part));
  return (
    <ItemsGroup direction={isRow ? 'row' : 'column'} sharpBorder columnGap={gap} rowGap={gap}>
      {tiles.map((tile, place) => tile && <Item key={place} sharpBorder {...tile} style={isRow && { flex: 1 }} />)}
    </ItemsGroup>
  );
};
