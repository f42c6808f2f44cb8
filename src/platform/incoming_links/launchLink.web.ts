import { readLaunchLink } from './incomingLinks';

/** Read at once: the first screens clear the browser's address. */
let waiting = readLaunchLink().catch(() => null);

/**
 * The link that opened the app. It waits for screens that know it: who had to sign in first is then led on. Once
 * opened it is gone, or it would open again for the next user.
 */
export const launchLink = {
  read: (): Promise<string | null> => waiting,
  /** A later link that has to wait takes its place. */
  keep: (link: string): void => {
    waiting = Promise.resolve(link);
  },
  forget: (): void => {
    waiting = Promise.resolve(null);
  },
};
