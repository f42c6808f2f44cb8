/*
 * Turns a brand's font settings into the complete font group of a theme. Each text style's face
 * and size falls back on its own to the design's value. The factory lays the result over the
 * chosen colour theme last, so `fonts` given inside a brand's `light` or `dark` don't reach the
 * finished theme.
 */
import type { FontGroup, FontSettings } from '../types/Theme';
import type { NormalizeSize } from './createNormalizeSize';
import { DEFAULT_THEME } from './defaultTheme';

/** Names every face as family, hyphen, weight, and fits the text sizes to the device. */
export const buildFonts = (settings: FontSettings, normalizeSize: NormalizeSize): FontGroup => {
  const design = DEFAULT_THEME.fonts;
  const family = settings.fontFamily ?? design.fontFamily;
  // A style's own setting replaces the family but never the weight: 'Serif' for a style designed
  // as 'Bold' gives 'Serif-Bold', and with no setting at all the same style gives 'Inter-Bold'.
  const face = (own: string | undefined, weight: string) => `${own ?? family}-${weight}`;
  // A brand's own size is a design size too and gets fitted like the rest. No second argument is
  // passed, so the window's width decides, not its height.
  const size = (own: number | undefined, designed: number) => normalizeSize(own ?? designed);

  // The five general faces follow the general family alone. Their weights are spelled 'Semibold'
  // and 'Extrabold', as in the design's fonts, although the keys have a capital B.
  return {
    fontFamily: family,
    fontFamilyRegular: `${family}-Regular`,
    fontFamilyMedium: `${family}-Medium`,
    fontFamilySemiBold: `${family}-Semibold`,
    fontFamilyBold: `${family}-Bold`,
    fontFamilyExtraBold: `${family}-Extrabold`,
    fontsHeadingsH1FontFamily: face(settings.fontsHeadingsH1FontFamily, design.fontsHeadingsH1FontFamily),
    fontsHeadingsH1FontSize: size(settings.fontsHeadingsH1FontSize, design.fontsHeadingsH1FontSize),
    fontsHeadingsH2FontFamily: face(settings.fontsHeadingsH2FontFamily, design.fontsHeadingsH2FontFamily),
    fontsHeadingsH2FontSize: size(settings.fontsHeadingsH2FontSize, design.fontsHeadingsH2FontSize),
    fontsBodyBigFontFamily: face(settings.fontsBodyBigFontFamily, design.fontsBodyBigFontFamily),
    fontsBodyBigFontSize: size(settings.fontsBodyBigFontSize, design.fontsBodyBigFontSize),
    fontsBodySmallFontFamily: face(settings.fontsBodySmallFontFamily, design.fontsBodySmallFontFamily),
    fontsBodySmallFontSize: size(settings.fontsBodySmallFontSize, design.fontsBodySmallFontSize),
    fontsSmallTextTinyFontFamily: face(settings.fontsSmallTextTinyFontFamily, design.fontsSmallTextTinyFontFamily),
    fontsSmallTextTinyFontSize: size(settings.fontsSmallTextTinyFontSize, design.fontsSmallTextTinyFontSize),
    fontsSmallTextMiniatureFontFamily: face(
      settings.fontsSmallTextMiniatureFontFamily,
      design.fontsSmallTextMiniatureFontFamily,
    ),
    fontsSmallTextMiniatureFontSize: size(
      settings.fontsSmallTextMiniatureFontSize,
      design.fontsSmallTextMiniatureFontSize,
    ),
    fontsControlsLargeFontFamily: face(settings.fontsControlsLargeFontFamily, design.fontsControlsLargeFontFamily),
    fontsControlsLargeFontSize: size(settings.fontsControlsLargeFontSize, design.fontsControlsLargeFontSize),
    fontsControlsSmallFontFamily: face(settings.fontsControlsSmallFontFamily, design.fontsControlsSmallFontFamily),
    fontsControlsSmallFontSize: size(settings.fontsControlsSmallFontSize, design.fontsControlsSmallFontSize),
  };
};
