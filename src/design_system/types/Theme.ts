import type { LoaderType } from './LoaderType';

/** Sizes and limits that no colour theme changes; sizes are for a window of 375 by 812 points. */
export interface ThemeCore {
  componentSizeXS: number;
  componentSizeS: number;
  componentSizeM: number;
  componentSizeL: number;
  spacingItemsGroup: number;
  spacingXXS: number;
  spacingXS: number;
  spacingS: number;
  spacingM: number;
  spacingL: number;
  /** How much the system's text size may enlarge a text at most. */
  maxFontSizeScale: number;
  roundnessBorderRadius: number;
  overlayBackgroundColor: string;
}

export interface ThemeColors {
  colorPrimary: string;
  colorBase: string;
  color1: string;
  color2: string;
  color3: string;
  colorTextOnPrimary: string;
  colorTextNormal: string;
  colorTextMuted: string;
  colorSuccess: string;
  colorWarning: string;
  colorDanger: string;
  colorInfo: string;
  colorSuccess30: string;
  colorWarning30: string;
  colorDanger30: string;
  colorInfo30: string;
}

/** For components whose colour the caller chooses. */
export type ThemeColor = keyof ThemeColors;

export interface Shadow {
  shadowColor: string;
  shadowOffset: { width: number; height: number };
  shadowOpacity: number;
  shadowRadius: number;
  elevation: number;
}

/** A brand that brings its own shadows may leave one out: then there is no such shadow. */
interface Shadows {
  shadowPrimary?: Shadow;
  shadowSecondary?: Shadow;
}

export type GradientColors = readonly [string, string, ...string[]];

export type TextStyleName =
  | 'HeadingsH1'
  | 'HeadingsH2'
  | 'BodyBig'
  | 'BodySmall'
  | 'SmallTextTiny'
  | 'SmallTextMiniature'
  | 'ControlsLarge'
  | 'ControlsSmall';

type FontFamilies = { [Style in TextStyleName as `fonts${Style}FontFamily`]: string };
type FontSizes = { [Style in TextStyleName as `fonts${Style}FontSize`]: number };

export interface FontGroup extends FontFamilies, FontSizes {
  fontFamily: string;
  fontFamilyRegular: string;
  fontFamilyMedium: string;
  fontFamilySemiBold: string;
  fontFamilyBold: string;
  fontFamilyExtraBold: string;
}

export interface ColorTheme extends ThemeColors {
  gradientPrimary: GradientColors;
  shadows: Shadows;
  fonts: FontGroup;
  loaderType: LoaderType;
}

export interface Theme extends ThemeCore, ColorTheme {
  /** The colour theme's name, as the settings gave it. */
  theme?: string;
}

/** A brand's overrides: those of the core's tokens at the top, those of a colour theme under its name. */
export interface ThemeSettings extends Partial<ThemeCore> {
  /** "LIGHT" or "DARK"; anything else counts as dark. */
  theme?: string;
  light?: Partial<ColorTheme>;
  dark?: Partial<ColorTheme>;
}

export type FontSettings = Partial<FontFamilies & FontSizes> & { fontFamily?: string };
