/*
 * Gives the measures shared by both colour themes, in design points; of its sizes,
 * `spacingItemsGroup` and `roundnessBorderRadius` are never fitted to the device.
 */
import type { ThemeCore } from '../types/Theme';

export const THEME_CORE: ThemeCore = {
  componentSizeXS: 14,
  componentSizeS: 20,
  componentSizeM: 32,
  componentSizeL: 44,
  spacingItemsGroup: 1,
  spacingXXS: 4,
  spacingXS: 8,
  spacingS: 16,
  spacingM: 32,
  spacingL: 64,
  maxFontSizeScale: 1.35,
  roundnessBorderRadius: 8,
  overlayBackgroundColor: 'rgba(0, 0, 0, 0.5)',
};
