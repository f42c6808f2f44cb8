import { clearInitialURL, getLinkingURL } from 'expo-linking';

let kept: string | null = null;

/**
 * The link that opened the app. It waits for screens that know it: who had to sign in first is then led on. The phone's
 * note of it outlasts a restart of the app's code, so once opened it is forgotten there too, or it would open again.
 */
export const launchLink = {
  read: (): Promise<string | null> => {
    kept ??= getLinkingURL();
    return Promise.resolve(kept);
  },
  /** A later link that has to wait takes its place. */
  keep: (link: string): void => {
    kept = link;
  },
  forget: (): void => {
    kept = null;
    clearInitialURL();
  },
};
