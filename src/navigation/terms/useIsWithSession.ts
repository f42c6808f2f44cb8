import type { NavigationState, PartialState } from '@react-navigation/core';
import { useEffect, useEffectEvent, useState } from 'react';

import { shownTree } from '@/app/routes/navigateTo';
import type { ScreenName } from '@/app/routes/ScreenName';
import { useAppSelector } from '@/app/state/hooks';
import { isAnyWorkLasting } from '@/app/state/useLastingWork';
import { useOnForeground } from '@/app/state/useOnForeground';
import { selectIsChargingOrStarting } from '@/features/active_session/data/ongoing/selectIsChargingOrStarting';
import { selectIsAuthenticated, selectIsAuthenticationSkipped } from '@/features/auth/data/state/authenticationSlice';
import { hasOwnRunningSession } from '@/features/home_charging/data/homeChargerRules';
import { knownHomeChargers } from '@/features/home_charging/data/PersonalChargingReads';

/** The screens where a session is watched, summed up and paid. */
const OF_A_SESSION = new Set<string>([
  'ActiveSession',
  'SessionSummary',
  'PersonalCharginSessionSummary',
] satisfies ScreenName[]);

/** Counts the session's screen also when another one was opened above it, but not in a tab that is hidden. */
const showsSession = ({ type, routes, index = routes.length - 1 }: NavigationState | PartialState<NavigationState>) =>
  routes
    .slice(type === 'tab' ? index : 0, index + 1)
    .some(({ name, state }): boolean => OF_A_SESSION.has(name) || (state !== undefined && showsSession(state)));

const isSessionShown = (): boolean => {
  const tree = shownTree.isReady() ? shownTree.getRootState() : undefined;
  return tree !== undefined && showsSession(tree);
};

/**
 * Whether the user is busy with a session: from its start until they leave its summary. New terms wait for so long:
 * they would stand before the way to stop the car, and take the summary away.
 */
export const useIsWithSession = (): boolean => {
  const isCharging = useAppSelector(selectIsChargingOrStarting);
  const isChargingAtHome = useAppSelector((state) => knownHomeChargers(state).some(hasOwnRunningSession));
  const isSignedOut = useAppSelector((state) => !selectIsAuthenticated(state) && !selectIsAuthenticationSkipped(state));
  const [isWithSession, setIsWithSession] = useState(false);
  const isBusy = () => !isSignedOut && (isCharging || isChargingAtHome || isSessionShown());
  if (isSignedOut && isWithSession) setIsWithSession(false);
  if (!isWithSession && isBusy()) setIsWithSession(true);

  // Looks only when the user moves on or returns to the app. At the session's end its summary is yet to open, and a
  // user who comes back from their bank's app must find their payment.
  const look = () => {
    if (!isBusy() && !isAnyWorkLasting()) setIsWithSession(false);
  };
  useOnForeground(look);
  const moveOn = useEffectEvent(look);
  // Added anew at each draw: a listener hears only the tree of screens that was there then.
  useEffect(() => shownTree.addListener('state', () => moveOn()));
  return isWithSession;
};
