import { Linking } from 'react-native';

/** The app's page in the system's settings. False where there is no way to it. */
export const openAppSettings = (): Promise<boolean> =>
  Linking.openSettings().then(
    () => true,
    () => false,
  );
