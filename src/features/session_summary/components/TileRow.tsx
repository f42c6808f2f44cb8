import type { ComponentProps } from 'react';

import { Item, ItemsGroup, useTheme } from '@/design_system';

type Tile = Pick<ComponentProps<typeof Item>, 'title' | 'description' | 'leftElement' | 'size' | 'testID'>;

/** How many letters fit into half the width of a phone, by text size. */
const ROOM = { S: 15, M: 13, L: 11 };

/** Whether a word is longer than a line: a sum would break amid its digits, "$ 25.000,0" and "0 COP" below. */
const isTooLong = ({ title = '', size = 'S' }: Tile): boolean =>
  [title].flat().some((line) => line.split(' ').some((word) => word.length > ROOM[size]));

/** Figures side by side and equally wide, or below each other if one is too long. Missing ones take no room. */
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
