import type { GlyphName } from '../../glyphs/glyphs';
import type { ThemeColor } from '../../types/Theme';

interface NoticeLook {
  glyph: GlyphName;
  color: ThemeColor;
  tint: ThemeColor;
}

/** The colours and icons by which alerts and toasts differ. */
export const NOTICE_LOOKS = {
  info: { glyph: 'info-fill', color: 'colorInfo', tint: 'colorInfo30' },
  success: { glyph: 'check-circle-fill', color: 'colorSuccess', tint: 'colorSuccess30' },
  warning: { glyph: 'warning-fill', color: 'colorWarning', tint: 'colorWarning30' },
  danger: { glyph: 'x-circle-fill', color: 'colorDanger', tint: 'colorDanger30' },
} as const satisfies Record<string, NoticeLook>;
