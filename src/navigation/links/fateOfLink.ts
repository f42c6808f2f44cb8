import { findFocusedRoute } from '@react-navigation/core';

import type { ScreenName } from '@/app/routes/ScreenName';

import type { LinkTable } from './LinkTable';
import { mainLinks } from './mainLinks';
import { isOwnPage, pathOf } from './publicHost';
import { signInLinks } from './signInLinks';
import { stateOfPath } from './stateOfPath';

type Screens = NonNullable<ReturnType<typeof stateOfPath>>;

/**
 * What becomes of a link: its screens open now, it waits, it waits and leads to the sign-in, it is left to the browser,
 * or it is forgotten; with a word to who may not sign in yet.
 */
export type LinkFate =
  | { fate: 'opens'; screens: Screens }
  | { fate: 'waits' | 'asksForSignIn' | 'comesTooEarly' | 'isForBrowser' | 'ends' };

interface Visitor {
  isAuthenticated: boolean;
  /** Charges as a guest. */
  isAdHoc: boolean;
  /** The guest's token is the only way to stop their car. */
  mustStopFirst?: boolean;
  /** The operator has switched it off, maybe since the link was sent. */
  lacksWallet?: boolean;
}

/** Opened by a guest, these would be refused, and tell of a session that has expired. */
const OF_AN_ACCOUNT = new Set<string>([
  'AcceptPartnerInvite',
  'PersonalChargingRequestAccess',
  'UserProfile',
  'UserDetails',
  'UserInvoice',
  'ChangePassword',
  'PaymentMethods',
  'MyBalance',
  'TopUpBalance',
  'AutoTopUp',
  'RedeemVoucher',
  'Favorites',
  'ChargingHistory',
] satisfies ScreenName[]);

const OF_THE_WALLET = new Set<string>(['MyBalance', 'TopUpBalance', 'AutoTopUp'] satisfies ScreenName[]);

/** A guest who charges has a session to look at, and no account. */
const needsSignIn = (screen: string, { isAuthenticated, isAdHoc }: Visitor): boolean =>
  screen === 'SessionSummary'
    ? !isAuthenticated && !isAdHoc
    : OF_AN_ACCOUNT.has(screen) && (!isAuthenticated || isAdHoc);

/** Phones bring each page of the brand's host to the app, also a document that the app itself opens. */
const fateWithoutScreen = (link: string): LinkFate => ({
  fate: isOwnPage(link) && new URL(link).pathname !== '/' ? 'isForBrowser' : 'ends',
});

/** `links` are those of the tree that is shown: the main one or that of the sign-in, which leads to it. */
export const fateOfLink = (link: string, links: LinkTable, visitor: Visitor): LinkFate => {
  const path = pathOf(link);
  if (!path) return { fate: 'ends' };
  const screens = stateOfPath(path, links);
  const screen = (screens && findFocusedRoute(screens)?.name) ?? '';
  // A link that signs in has nothing to offer to who is signed in.
  if (screen === 'PendingLoginLink' && visitor.isAuthenticated) return { fate: 'ends' };
  if (screen === 'PendingLoginLink' && visitor.mustStopFirst) return { fate: 'comesTooEarly' };
  if (visitor.lacksWallet && OF_THE_WALLET.has(screen)) return { fate: 'ends' };
  if (screens) return needsSignIn(screen, visitor) ? { fate: 'waits' } : { fate: 'opens', screens };
  if (links !== mainLinks) return stateOfPath(path, mainLinks) ? { fate: 'waits' } : fateWithoutScreen(link);
  const isOfSignIn = !visitor.isAuthenticated && stateOfPath(path, signInLinks('Login')) !== undefined;
  if (!isOfSignIn) return fateWithoutScreen(link);
  return { fate: visitor.mustStopFirst ? 'comesTooEarly' : 'asksForSignIn' };
};
