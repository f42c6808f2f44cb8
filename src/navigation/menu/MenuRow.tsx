import type { ComponentProps } from 'react';

import { Icon, Item } from '@/design_system';
import type { GlyphName } from '@/design_system/glyphs/glyphs';
import { rtlChevronIcon } from '@/shared/chevron/rtlChevronIcons';

interface Props extends Omit<ComponentProps<typeof Item>, 'size' | 'leftElement' | 'rightElement'> {
  glyph?: GlyphName;
}

/** One line of the menu. */
export const MenuRow = ({ glyph, ...row }: Props) => (
  <Item
    size="S"
    leftElement={glyph && <Icon icon={glyph} size="M" />}
    rightElement={<Icon icon={rtlChevronIcon} size="S" />}
    {...row}
  />
);
