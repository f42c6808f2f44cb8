export const ChargingAnimationType = Object.freeze({ Battery: 'battery', Car: 'car' } as const);
export type ChargingAnimationType = (typeof ChargingAnimationType)[keyof typeof ChargingAnimationType];

export const PinProgressType = Object.freeze({ bar: 'bar', circle: 'circle' } as const);
export type PinProgressType = (typeof PinProgressType)[keyof typeof PinProgressType];

/** Colours as "#RRGGBB". */
interface BrandPalette {
  gradientPrimary: readonly [string, string];
  colorPrimary: string;
  colorTextOnPrimary: string;
  colorBase: string;
  color1: string;
  color2: string;
  color3: string;
  colorInfo: string;
  colorInfo30: string;
  colorSuccess: string;
  colorSuccess30: string;
  colorWarning: string;
  colorWarning30: string;
  colorDanger: string;
  colorDanger30: string;
  shadows?: { shadowPrimary: BrandShadow };
}

interface BrandShadow {
  elevation: number;
  shadowColor: string;
  shadowOffset: { width: number; height: number };
  shadowOpacity: number;
  shadowRadius: number;
}

/** How one operator's build differs from another's in looks. */
export interface BrandConfiguration {
  style: {
    /** Read only with `useLegacyStyles`; the theme's colours stand in for what is absent. */
    themeEvseAvailableColor?: string;
    themeEvseInUseColor?: string;
    themeEvseUnknownColor?: string;
  };
  themeConfig: { theme?: 'LIGHT' | 'DARK' | ''; light?: BrandPalette; dark?: BrandPalette };
  fonts: { fontFamily: string };
  loadingScreenConfig: {
    backgroundColor: string;
    textColor: string;
    isAnimated: boolean;
    isLogoScaleAnimation: boolean;
    isLogoFadeAnimation: boolean;
    /** Milliseconds. */
    animationDuration: number;
  };
  onboardingImage: { darkOverlayOpacity?: number; lightOverlayOpacity?: number };
  chargingAnimation: ChargingAnimationType;
  pinMarkerProgressType: PinProgressType;
  useLegacyStyles: boolean;
  showMoroccoMap: boolean;
}
