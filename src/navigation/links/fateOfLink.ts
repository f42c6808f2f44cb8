import { findFocusedRoute } from '@react-navigation/core';

import type { ScreenName } from '@/app/routes/ScreenName';

import type { LinkTable } from './LinkTable';
import { mainLinks } from './mainLinks';
import { pathOf } from './publicHost';
import { signInLinks } from './signInLinks';
import { stateOfPath } from './stateOfPath';

type Screens = NonNullable<ReturnType<typeof stateOfPath>>;

/**
 * What becomes of a link: its screens open now, it waits, it waits and leads to the sign-in, or it is forgotten; with a
 * word to who may not sign in yet.
 */
export type LinkFate =
  | { fate: 'opens'; screens: Screens }
  | { fate: 'waits' | 'asksForSignIn' | 'comesTooEarly' | 'ends' };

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
  if (links !== mainLinks) return { fate: stateOfPath(path, mainLinks) ? 'waits' : 'ends' };
  const isOfSignIn = !visitor.isAuthenticated && stateOfPath(path, signInLinks('Login')) !== undefined;
  if (!isOfSignIn) return { fate: 'ends' };
  return { fate: visitor.mustStopFirst ? 'comesTooEarly' : 'asksForSignIn' };
};
