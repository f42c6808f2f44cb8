import { useEffect, useEffectEvent } from 'react';

import { APP_STATE_ACTIVE } from '@/app/state/genericAppState';
import { useAppDispatch } from '@/app/state/hooks';
import { useCurrentAppState } from '@/app/state/useCurrentAppState';
import { useInSilence } from '@/app/state/useInSilence';
import type { PersonalChargePoint } from '@/backend_client';
import { isSessionUnderWay } from '@/features/active_session/data/ongoing/sessionStage';

import { catchUpWithHomeChargers } from './catchUpWithHomeChargers';
import { isCurrentlyUpdating } from './firmware/firmwareRules';
import { isContradictory } from './homeChargerRules';

/** Two events of the same moment arrive within this time. */
const SAME_MOMENT = 3000;

const isBusy = (charger: PersonalChargePoint): boolean => {
  const [evse] = charger.evses;
  const isInSession = evse?.session && isSessionUnderWay(evse.session);
  return evse?.status === 'occupied' || Boolean(isInSession) || isCurrentlyUpdating(charger);
};

/** Reads a busy charger again when no events arrive: the page would show neither its progress nor its end. */
export const useRereadInSilence = (chargers: PersonalChargePoint[] | undefined, isInView: boolean): void => {
  const dispatch = useAppDispatch();
  const read = () => void dispatch(catchUpWithHomeChargers());
  const isDoubtful = Boolean(chargers?.some(isContradictory));
  useInSilence(isInView && (isDoubtful || Boolean(chargers?.some(isBusy))), chargers, read);

  const lookSoon = useEffectEvent(read);
  const isAppOpen = useCurrentAppState().currentAppState === APP_STATE_ACTIVE;
  useEffect(() => {
    if (!isDoubtful || !isInView || !isAppOpen) return undefined;
    const timer = setTimeout(() => lookSoon(), SAME_MOMENT);
    return () => clearTimeout(timer);
  }, [isDoubtful, isInView, isAppOpen]);
};
