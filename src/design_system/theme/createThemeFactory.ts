import type { ColorTheme, FontSettings, Theme, ThemeCore, ThemeSettings } from '../types/Theme';
import { buildFonts } from './buildFonts';
import { THEME_DARK, THEME_LIGHT } from './colorThemes';
import { THEME_CORE } from './coreTheme';
import type { NormalizeSize } from './createNormalizeSize';
import { DEFAULT_THEME } from './defaultTheme';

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

/** A brand's overrides for a colour theme count only while that theme is chosen by its name. */
const chooseColors = ({ theme, light, dark }: ThemeSettings): ColorTheme => {
  if (theme === 'LIGHT') return { ...THEME_LIGHT, ...light };
  return theme === 'DARK' ? { ...THEME_DARK, ...dark } : THEME_DARK;
};

/** Makes the function that builds a brand's theme for one device. */
export const createThemeFactory =
  (normalizeSize: NormalizeSize) =>
  (themeSettings: ThemeSettings, fontSettings: FontSettings = {}): Theme => {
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
