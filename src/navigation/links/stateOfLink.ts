import { findFocusedRoute } from '@react-navigation/core';

import type { LinkTable } from './LinkTable';
import { pathOf } from './publicHost';
import { stateOfPath } from './stateOfPath';

/** A link that signs in has nothing to offer to who is signed in. */
export const shouldSkipLoginLink = (screen: string | undefined, isSignedIn: boolean): boolean =>
  isSignedIn && screen === 'PendingLoginLink';

/** The screens that a link opens; nothing when it isn't ours, or not for this user. */
export const stateOfLink = (link: string, table: LinkTable, isSignedIn: boolean) => {
  const path = pathOf(link);
  const state = path === undefined ? undefined : stateOfPath(path, table);
  return state && !shouldSkipLoginLink(findFocusedRoute(state)?.name, isSignedIn) ? state : undefined;
};

/** An invitation is accepted as soon as its screen opens, and only an account can. */
export const needsAccount = (state: ReturnType<typeof stateOfLink>): boolean =>
  state !== undefined && findFocusedRoute(state)?.name === 'AcceptPartnerInvite';
