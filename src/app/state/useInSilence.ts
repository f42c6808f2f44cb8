import { useEffect, useEffectEvent } from 'react';

import { APP_STATE_ACTIVE } from './genericAppState';
import { useCurrentAppState } from './useCurrentAppState';

/** After so long without an event, nobody knows whether any get through: not every network lets them. */
export const SILENCE = 40_000;

/** Runs after each silence while the app is open. Any `news` begin the wait anew. */
export const useInSilence = (isFollowed: boolean, news: unknown, run: () => void): void => {
  const isAppOpen = useCurrentAppState().currentAppState === APP_STATE_ACTIVE;
  const look = useEffectEvent(run);
  useEffect(() => {
    if (!isFollowed || !isAppOpen) return undefined;
    const timer = setInterval(() => look(), SILENCE);
    return () => clearInterval(timer);
  }, [isFollowed, isAppOpen, news]);
};
