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

/** Where a session is watched, and where what came of it is told and paid. */
const OF_A_SESSION = new Set<string>([
  'ActiveSession',
  'SessionSummary',
  'PersonalCharginSessionSummary',
] satisfies ScreenName[]);

/** Also below what was opened from there, but not in another tab. */
const showsSession = ({ type, routes, index = routes.length - 1 }: NavigationState | PartialState<NavigationState>) =>
  routes
    .slice(type === 'tab' ? index : 0, index + 1)
    .some(({ name, state }): boolean => OF_A_SESSION.has(name) || (state !== undefined && showsSession(state)));

const isSessionShown = (): boolean => {
  const tree = shownTree.isReady() ? shownTree.getRootState() : undefined;
  return tree !== undefined && showsSession(tree);
};

/**
 * Whether the user is busy with a session: from its start until they leave its summary. New terms wait as long: they
 * would stand before the way to stop the car, and take the summary away.
 */
export const useIsWithSession = (): boolean => {
  const isCharging = useAppSelector(selectIsChargingOrStarting);
  const isChargingAtHome = useAppSelector((state) => knownHomeChargers(state).some(hasOwnRunningSession));
  const isSignedOut = useAppSelector((state) => !selectIsAuthenticated(state) && !selectIsAuthenticationSkipped(state));
  const [isWithSession, setIsWithSession] = useState(false);
  const isBusy = () => !isSignedOut && (isCharging || isChargingAtHome || isSessionShown());
  if (isSignedOut && isWithSession) setIsWithSession(false);
  if (!isWithSession && isBusy()) setIsWithSession(true);

  // Not at the session's end, when its summary is only about to open. Who comes back from their bank's app finds their
  // payment.
  const look = () => {
    if (!isBusy() && !isAnyWorkLasting()) setIsWithSession(false);
  };
  useOnForeground(look);
  const moveOn = useEffectEvent(look);
  // Anew each time: a tree of screens tells of its own moves alone.
  useEffect(() => shownTree.addListener('state', () => moveOn()));
  return isWithSession;
};
