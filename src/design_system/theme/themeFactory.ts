import type { ColorTheme, FontSettings, Theme, ThemeCore, ThemeSettings } from '../types/Theme';
import { buildFonts } from './buildFonts';
import { THEME_DARK, THEME_LIGHT } from './colorThemes';
import { THEME_CORE } from './coreTheme';
import { DEFAULT_THEME } from './defaultTheme';
import { normalizeSize as normalizeToThisDevice } from './normalizeSize';

const FITTED_TO_THE_DEVICE = [
  'spacingXXS',
  'spacingXS',
  'spacingS',
  'spacingM',
  'spacingL',
  'componentSizeXS',
  'componentSizeS',
  'componentSizeM',
  'componentSizeL',
] as const satisfies readonly (keyof ThemeCore)[];

/** A colour theme's overrides count only while that theme is chosen by its own name. */
const chooseColors = ({ theme, light, dark }: ThemeSettings): ColorTheme => {
  if (theme === 'LIGHT') return { ...THEME_LIGHT, ...light };
  return theme === 'DARK' ? { ...THEME_DARK, ...dark } : THEME_DARK;
};

/**
 * Builds the theme of one brand for one device. Overrides lie over the defaults key by key:
 * a brand that names `shadows` names both of them.
 */
export const themeFactory = (
  themeSettings: ThemeSettings,
  fontSettings: FontSettings = {},
  normalizeSize = normalizeToThisDevice,
): Theme => {
  const theme: Theme = {
    ...THEME_CORE,
    ...themeSettings,
    ...chooseColors(themeSettings),
    fonts: buildFonts(fontSettings, normalizeSize),
  };
  for (const key of FITTED_TO_THE_DEVICE) {
    theme[key] = normalizeSize(themeSettings[key] ?? DEFAULT_THEME[key], true);
  }
  return theme;
};
