import type { ComponentProps } from 'react';

import { Icon, Item } from '@/design_system';
import type { GlyphName } from '@/design_system/glyphs/glyphs';
import { rtlChevronIcon } from '@/shared/chevron/rtlChevronIcons';

interface Props extends Omit<ComponentProps<typeof Item>, 'size' | 'reverseTitle' | 'leftElement' | 'rightElement'> {
  glyph: GlyphName;
  /** In place of the glyph. */
  picture?: ComponentProps<typeof Icon>['externalSVG'];
}

/** What the user has, at the top of the menu; leads to where it can be changed. */
export const MenuTile = ({ glyph, picture, ...tile }: Props) => (
  <Item
    size="L"
    reverseTitle
    leftElement={<Icon icon={glyph} externalSVG={picture} size="M" />}
    rightElement={<Icon icon={rtlChevronIcon} size="M" />}
    {...tile}
  />
);
