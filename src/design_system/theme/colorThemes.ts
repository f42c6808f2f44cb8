/*
 * Holds the light and the dark palette, each with its shadows and the design's fonts. The factory
 * copies one of them under a brand's overrides, and the light one also supplies the defaults.
 * Shadow colours are settled once, when the module loads, by the operating system.
 */
import { operatingSystem } from '@/platform/device/operatingSystem';

import type { ColorTheme, FontGroup, Shadow } from '../types/Theme';

/**
 * Sizes are the design's, before they are fitted to a device. Both palettes hold this same object,
 * so a change here moves the defaults of light and dark alike.
 */
const FONTS: FontGroup = {
  fontFamily: 'Inter',
  fontFamilyRegular: 'Inter-Regular',
  fontFamilyMedium: 'Inter-Medium',
  fontFamilySemiBold: 'Inter-Semibold',
  fontFamilyBold: 'Inter-Bold',
  fontFamilyExtraBold: 'Inter-Extrabold',
  // Only the weight: `buildFonts` puts the family before it.
  fontsHeadingsH1FontFamily: 'Semibold',
  fontsHeadingsH1FontSize: 20,
  fontsHeadingsH2FontFamily: 'Bold',
  fontsHeadingsH2FontSize: 16,
  fontsBodyBigFontFamily: 'Regular',
  fontsBodyBigFontSize: 14,
  fontsBodySmallFontFamily: 'Regular',
  fontsBodySmallFontSize: 12,
  fontsSmallTextTinyFontFamily: 'Regular',
  fontsSmallTextTinyFontSize: 10,
  fontsSmallTextMiniatureFontFamily: 'Regular',
  fontsSmallTextMiniatureFontSize: 8,
  fontsControlsLargeFontFamily: 'Regular',
  fontsControlsLargeFontSize: 14,
  fontsControlsSmallFontFamily: 'Regular',
  fontsControlsSmallFontSize: 12,
};

/**
 * With no offset the shadow spreads evenly to all sides. Opacity stays at 1 because the strength
 * lies in the colour's alpha. Android draws from `elevation`, iOS from offset, opacity and radius.
 */
const shadow = (shadowColor: string, shadowRadius: number): Shadow => ({
  shadowColor,
  shadowOffset: { width: 0, height: 0 },
  shadowOpacity: 1,
  shadowRadius,
  elevation: 15,
});

/** Android makes a shadow pale by itself; elsewhere its colour has to be. */
const shadowColor = (rgb: string, alpha: number) => `rgba(${rgb}, ${operatingSystem === 'android' ? 1 : alpha})`;

/**
 * The primary shadow repeats `colorPrimary` in decimal: #00A573 is 0, 165, 115. Change both
 * together; a brand that overrides only `colorPrimary` keeps this green shadow.
 */
export const THEME_LIGHT: ColorTheme = {
  gradientPrimary: ['#00E9A3', '#009E3F'],
  colorPrimary: '#00A573',
  colorBase: '#FFFFFF',
  color1: '#EEF2EF',
  color2: '#D7E4DC',
  color3: '#C8DAD7',
  colorTextOnPrimary: '#FFFFFF',
  colorTextNormal: '#000000',
  colorTextMuted: '#808080',
  colorSuccess: '#24A629',
  colorWarning: '#FFB23E',
  colorDanger: '#FF6868',
  colorInfo: '#2F83FF',
  colorSuccess30: '#BDE4BF',
  colorWarning30: '#FFE8C5',
  colorDanger30: '#FFD2D2',
  colorInfo30: '#C1DAFF',
  loaderType: 'flow',
  shadows: {
    shadowPrimary: shadow(shadowColor('0, 165, 115', 0.3), 25),
    shadowSecondary: shadow(shadowColor('0, 0, 0', 0.3), 20),
  },
  fonts: FONTS,
};

/**
 * Also the palette for a missing or unknown theme name. Its primary shadow is a plain hex colour,
 * so it is equally strong on every system, while the secondary one still depends on Android.
 */
export const THEME_DARK: ColorTheme = {
  gradientPrimary: ['#0066FF', '#0017E3'],
  colorPrimary: '#0066FF',
  colorBase: '#000000',
  color1: '#1A2D3F',
  color2: '#2C4965',
  color3: '#3B658C',
  colorTextOnPrimary: '#FFFFFF',
  colorTextNormal: '#FFFFFF',
  colorTextMuted: '#999999',
  colorSuccess: '#61E775',
  colorWarning: '#FFC062',
  colorDanger: '#FF5454',
  colorInfo: '#3C82EA',
  colorSuccess30: '#1D4523',
  colorWarning30: '#4C3A1D',
  colorDanger30: '#4C1919',
  colorInfo30: '#122746',
  loaderType: 'flow',
  shadows: {
    shadowPrimary: shadow('#012DFF', 25),
    shadowSecondary: shadow(shadowColor('0, 0, 0', 0.6), 20),
  },
  fonts: FONTS,
};
