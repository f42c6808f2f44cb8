import { routeTo } from '@/app/routes/homes';
import { wayInto } from '@/app/routes/navigateTo';
import { plainLink } from '@/app/routes/plainLink';

import { links, type Reader } from './links';
import { isOwnPage, pathOf } from './publicHost';
import { readLink } from './readLink';

/**
 * What becomes of a link: its screen opens now, it waits, it waits and leads to the sign-in, it is left to the browser,
 * or it is forgotten; with a word to who may not sign in yet.
 */
export type LinkFate =
  | { fate: 'opens'; way: ReturnType<typeof wayInto> }
  | { fate: 'waits' | 'asksForSignIn' | 'comesTooEarly' | 'isForBrowser' | 'ends' };

interface Situation {
  reader: Reader;
  /** The car of a guest charges. */
  mustStopFirst?: boolean;
  /** The operator has switched it off, maybe since the link was sent. */
  lacksWallet?: boolean;
}

const firstPart = (path: string): string => path.split(/[/?#]/, 1).join('').toLowerCase();
/** A link that begins with one of these leads into the app, even if the rest is misspelt. */
const ownBeginnings = new Set(['', 'public', 'page', ...links.map(({ path }) => firstPart(path))]);

/** Phones bring each page of the brand's host to the app, also a document that the app itself opens. */
const isDocument = (link: string, path: string): boolean =>
  isOwnPage(link) && (/\.\w+$/.test(plainLink(path)) || !ownBeginnings.has(firstPart(path)));

export const fateOfLink = (link: string, { reader, mustStopFirst, lacksWallet }: Situation): LinkFate => {
  const path = pathOf(link);
  if (!path) return { fate: 'ends' };
  const asked = readLink(path);
  if (!asked) return { fate: isDocument(link, path) ? 'isForBrowser' : 'ends' };
  const { screen, within, needs, opensFor } = asked.link;
  if (needs === 'wallet' && lacksWallet) return { fate: 'ends' };
  if (needs === 'stoppedCar' && mustStopFirst) return { fate: 'comesTooEarly' };
  if (opensFor.includes(reader)) {
    const inMainArea = within ? ([...routeTo(within), screen] as const) : routeTo(screen);
    return {
      fate: 'opens',
      way: wayInto(reader === 'signedOut' ? ['AuthDrawer', screen] : inMainArea, asked.parameters),
    };
  }
  if (opensFor.includes('user')) return { fate: 'waits' };
  // A link that signs in has nothing to offer to who is signed in.
  if (reader === 'user') return { fate: 'ends' };
  return { fate: mustStopFirst ? 'comesTooEarly' : 'asksForSignIn' };
};
