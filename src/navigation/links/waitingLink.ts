import { launchLink } from '@/platform/incoming_links/launchLink';

let later: string | null = null;

/** The link that opened the app, or a later one in its place, until a tree of screens has opened it. */
export const waitingLink = {
  read: (): string | null => later ?? launchLink.read(),
  keep: (link: string): void => {
    later = link;
  },
  /** Also on the phone, which would have it open again after a restart. */
  forget: (): void => {
    later = null;
    launchLink.clear();
  },
};
