import { findFocusedRoute } from '@react-navigation/core';

import type { ScreenName } from '@/app/routes/ScreenName';

import type { LinkTable } from './LinkTable';
import { pathOf } from './publicHost';
import { stateOfPath } from './stateOfPath';

/** A link that signs in has nothing to offer to who is signed in. */
const shouldSkipLoginLink = (screen: string | undefined, isSignedIn: boolean): boolean =>
  isSignedIn && screen === 'PendingLoginLink';

/** The screens that a link opens; nothing when it isn't ours, or not for this user. */
export const stateOfLink = (link: string, table: LinkTable, isSignedIn: boolean) => {
  const path = pathOf(link);
  const state = path === undefined ? undefined : stateOfPath(path, table);
  return state && !shouldSkipLoginLink(findFocusedRoute(state)?.name, isSignedIn) ? state : undefined;
};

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

/** Whether a link has to wait for a sign-in. A guest who charges has a session to look at, and no account. */
export const mustWaitForSignIn = (
  state: ReturnType<typeof stateOfLink>,
  { isAuthenticated, isAdHoc }: { isAuthenticated: boolean; isAdHoc: boolean },
): boolean => {
  const screen = (state && findFocusedRoute(state)?.name) ?? '';
  if (screen === 'SessionSummary') return !isAuthenticated && !isAdHoc;
  return OF_AN_ACCOUNT.has(screen) && (!isAuthenticated || isAdHoc);
};
