import { themeConfigurationSettings } from '@brand/brandConfiguration';

export { themeConfigurationSettings };

export const loadingConfiguration = themeConfigurationSettings.loadingScreenConfig;
export const themeConfiguration = themeConfigurationSettings.themeConfig;
export const fontsConfiguration = themeConfigurationSettings.fonts;
export const onboardingImageConfig = themeConfigurationSettings.onboardingImage;
export const { chargingAnimation, pinMarkerProgressType } = themeConfigurationSettings;
