import type { ComponentProps } from 'react';

import { Icon, Item } from '@/design_system';
import type { GlyphName } from '@/design_system/glyphs/glyphs';
import { rtlChevronIcon } from '@/shared/chevron/rtlChevronIcons';

interface Props extends Omit<ComponentProps<typeof Item>, 'size' | 'description' | 'leftElement' | 'rightElement'> {
  glyph?: GlyphName;
  text?: string;
}

/** One line of the menu. */
export const MenuRow = ({ glyph, text, ...row }: Props) => (
  <Item
    size="S"
    title={text}
    leftElement={glyph && <Icon icon={glyph} size="M" />}
    rightElement={<Icon icon={rtlChevronIcon} size="S" />}
    {...row}
  />
);
