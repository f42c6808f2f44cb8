import { useEffect } from 'react';

import { APP_STATE_ACTIVE } from '@/app/state/genericAppState';
import { useAppDispatch } from '@/app/state/hooks';
import { useCurrentAppState } from '@/app/state/useCurrentAppState';
import type { PersonalChargePoint } from '@/backend_client';

import { catchUpWithHomeChargers } from './catchUpWithHomeChargers';
import { isUnderWay } from './homeChargerRules';

const SILENCE = 40_000;

const isInUse = ({ evses: [evse] }: PersonalChargePoint): boolean =>
  evse?.status === 'occupied' ||
  Boolean(evse?.session && (isUnderWay(evse.session) || evse.session.status === 'stopping'));

/** Not every network lets events through: without them a charger in use would show no progress, and no end. */
export const useRereadInSilence = (chargers: PersonalChargePoint[] | undefined, isInView: boolean): void => {
  const dispatch = useAppDispatch();
  const isAppOpen = useCurrentAppState().currentAppState === APP_STATE_ACTIVE;
  useEffect(() => {
    if (!isInView || !isAppOpen || !chargers?.some(isInUse)) return undefined;
    // Any news begins the wait anew.
    const timer = setInterval(() => void dispatch(catchUpWithHomeChargers()), SILENCE);
    return () => clearInterval(timer);
  }, [chargers, isInView, isAppOpen, dispatch]);
};
