import type { ComponentProps } from 'react';

import { Icon, Item, Typography, useTheme } from '@/design_system';
import type { GlyphName } from '@/design_system/glyphs/glyphs';

interface Props extends ComponentProps<typeof Item> {
  icon?: GlyphName;
  /** Stands at the row's end. */
  value?: string;
  /** Shares the width with its neighbours. */
  isTile?: boolean;
}

/** One of `Rows`. */
export const Row = ({ icon, value, isTile, style, ...item }: Props) => {
  const { theme } = useTheme();
  return (
    <Item
      sharpBorder
      leftElement={icon && <Icon icon={icon} />}
      rightElement={value && <Typography bold>{value}</Typography>}
      style={[isTile && { flex: 1 }, Boolean(item.description) && { paddingVertical: theme.spacingXS }, style]}
      {...item}
    />
  );
};
