import * as SplashScreen from 'expo-splash-screen';

/** Keeps the picture that the phone shows at launch until the app has something better. */
export const holdSplashScreen = (): void => void SplashScreen.preventAutoHideAsync().catch(() => undefined);

export const hideSplashScreen = (): void => SplashScreen.hide();
