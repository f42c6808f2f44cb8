import { useEffect } from 'react';

import { APP_STATE_ACTIVE } from '@/app/state/genericAppState';
import { useAppDispatch } from '@/app/state/hooks';
import { useCurrentAppState } from '@/app/state/useCurrentAppState';
import type { PersonalChargePoint } from '@/backend_client';
import { isSessionUnderWay } from '@/features/active_session/data/ongoing/sessionStage';

import { catchUpWithHomeChargers } from './catchUpWithHomeChargers';
import { isCurrentlyUpdating } from './firmware/firmwareRules';
import { isContradictory } from './homeChargerRules';

const SILENCE = 40_000;
/** In which two news of one moment arrive. */
const SAME_MOMENT = 3000;

const isBusy = (charger: PersonalChargePoint): boolean => {
  const [evse] = charger.evses;
  const isInSession = evse?.session && isSessionUnderWay(evse.session);
  return evse?.status === 'occupied' || Boolean(isInSession) || isCurrentlyUpdating(charger);
};

/** Not every network lets events through: without them a busy charger would show no progress, and no end. */
export const useRereadInSilence = (chargers: PersonalChargePoint[] | undefined, isInView: boolean): void => {
  const dispatch = useAppDispatch();
  const isAppOpen = useCurrentAppState().currentAppState === APP_STATE_ACTIVE;
  const isDoubtful = isInView && isAppOpen && Boolean(chargers?.some(isContradictory));
  useEffect(() => {
    if (!isDoubtful) return undefined;
    const look = () => {
      timer = setTimeout(look, SILENCE);
      void dispatch(catchUpWithHomeChargers());
    };
    let timer = setTimeout(look, SAME_MOMENT);
    return () => clearTimeout(timer);
  }, [isDoubtful, dispatch]);
  useEffect(() => {
    if (!isInView || !isAppOpen || !chargers?.some(isBusy)) return undefined;
    // Any news begins the wait anew.
    const timer = setInterval(() => void dispatch(catchUpWithHomeChargers()), SILENCE);
    return () => clearInterval(timer);
  }, [chargers, isInView, isAppOpen, dispatch]);
};
