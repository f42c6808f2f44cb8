import { onIncomingLink } from '@/platform/incoming_links/incomingLinks';
import { launchLink } from '@/platform/incoming_links/launchLink';

import { pathOf } from './publicHost';
import { readLink } from './readLink';

/** New terms are found some seconds after a return to the app, when a link has already opened its screen. */
const MAY_WAIT_AGAIN_MS = 60_000;

let later: string | null = null;
let opened: { link: string; at: number } | null = null;

const askedBy = (link: string) => {
  const path = pathOf(link);
  return path ? readLink(path)?.link : undefined;
};

/** The link that opened the app, or a later one in its place, until a tree of screens has opened it. */
export const waitingLink = {
  read: (): string | null => later ?? launchLink.read(),
  keep: (link: string): void => {
    later = link;
  },
  /** Also on the phone, which would have it open again after a restart. */
  forget: (): void => {
    later = null;
    opened = null;
    launchLink.clear();
  },
  noteOpened: (link: string): void => {
    opened = askedBy(link)?.opensAgain ? { link, at: Date.now() } : null;
  },
  /** For while no tree opens links: keeps those that come, and the one whose screen has just been taken away. */
  collect: (): (() => void) => {
    later = waitingLink.read() ?? (opened && Date.now() - opened.at < MAY_WAIT_AGAIN_MS ? opened.link : null);
    return onIncomingLink((link) => {
      // Others lead back from a bank, say.
      if (askedBy(link)) later = link;
    });
  },
};
