import { clearInitialURL } from 'expo-linking';
import { Linking } from 'react-native';

/** The link that opened the app. */
export const readLaunchLink = (): Promise<string | null> => Linking.getInitialURL();

/** Links that reach the app while it runs. */
export const onIncomingLink = (listener: (link: string) => void): (() => void) => {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    // Else a restart would follow it again: the phone has noted it like a link that opened the app.
    clearInitialURL();
    listener(url);
  });
  return () => subscription.remove();
};
