/*
 * Checks how a brand's settings are laid over the built-in themes: which palette is chosen, which
 * overrides count and how fonts are put together. One factory with a fixed window serves all the
 * tests, so the expected sizes don't depend on the machine.
 */
import type { ThemeSettings } from '../types/Theme';
import { THEME_DARK, THEME_LIGHT } from './colorThemes';
import { createNormalizeSize } from './createNormalizeSize';
import { createThemeFactory } from './createThemeFactory';

/**
 * 768 / 375 and 1024 / 812 both exceed the limit of 1.25, so here every fitted size grows by
 * exactly a quarter before rounding.
 */
const themeFactory = createThemeFactory(
  createNormalizeSize({ width: 768, height: 1024, pixelRatio: 2, isAndroid: false }),
);

const light = { colorPrimary: '#111111' };
const dark = { colorPrimary: '#222222' };

// The last two rows pin the fallback: an unknown or missing name gives the dark palette without
// the brand's dark overrides.
test.each<[ThemeSettings, colorPrimary: string, colorBase: string]>([
  [{ theme: 'LIGHT', light, dark }, '#111111', THEME_LIGHT.colorBase],
  [{ theme: 'DARK', light, dark }, '#222222', THEME_DARK.colorBase],
  [{ theme: 'LIGHT', dark }, THEME_LIGHT.colorPrimary, THEME_LIGHT.colorBase],
  [{ theme: 'DARK', light }, THEME_DARK.colorPrimary, THEME_DARK.colorBase],
  [{ theme: 'USER_SELECTED', light, dark }, THEME_DARK.colorPrimary, THEME_DARK.colorBase],
  [{}, THEME_DARK.colorPrimary, THEME_DARK.colorBase],
])('%j chooses its colours', (settings, colorPrimary, colorBase) => {
  expect(themeFactory(settings)).toMatchObject({ colorPrimary, colorBase });
});

test('settings replace constants, colours only inside of their colour theme, and both shadows at once', () => {
  const { shadowPrimary } = THEME_DARK.shadows;
  // Spread into the settings below because TypeScript would reject `colorPrimary` written there
  // directly.
  const stray = { colorPrimary: '#333333' };
  const theme = themeFactory({
    theme: 'LIGHT',
    light: { shadows: { shadowPrimary } },
    spacingS: 10,
    roundnessBorderRadius: 3,
    ...stray,
  });
  // 10 grows to 12.5 and rounds up to 13, while the radius isn't fitted and stays 3.
  expect(theme).toMatchObject({ spacingS: 13, roundnessBorderRadius: 3, colorPrimary: THEME_LIGHT.colorPrimary });
  // `toEqual` also proves that the light theme's secondary shadow is gone, not merged in.
  expect(theme.shadows).toEqual({ shadowPrimary });
});

test('faces are named by family and weight, and sizes fit the device', () => {
  const { fonts } = themeFactory(
    { theme: 'LIGHT' },
    { fontFamily: 'Roboto', fontsHeadingsH2FontFamily: 'Serif', fontsHeadingsH1FontSize: 30 },
  );
  // 30 grows to 37.5 and becomes 38; the design's 14 grows to 17.5 and becomes 18.
  expect(fonts).toMatchObject({
    fontFamilyBold: 'Roboto-Bold',
    fontsHeadingsH1FontFamily: 'Roboto-Semibold',
    fontsHeadingsH1FontSize: 38,
    fontsHeadingsH2FontFamily: 'Serif-Bold',
    fontsBodyBigFontFamily: 'Roboto-Regular',
    fontsBodyBigFontSize: 18,
  });
  expect(themeFactory({}).fonts.fontsBodyBigFontFamily).toBe('Inter-Regular');
});
