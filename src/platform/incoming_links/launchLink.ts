import { clearInitialURL, getLinkingURL } from 'expo-linking';

/** The link that opened the app. The phone's note of it is still there after a restart of the app's code. */
export const launchLink = {
  read: (): string | null => getLinkingURL(),
  clear: (): void => clearInitialURL(),
};
