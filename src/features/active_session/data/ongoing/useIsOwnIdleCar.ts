import { useAppSelector } from '@/app/state/hooks';
import type { EvseDetails } from '@/backend_client';
import { mayBeOwnIdleCar } from '@/features/locations/data/evseRules';

import { useGetProfileSessionHistoryQuery } from '../SessionEndpoints';
import { useMayHaveSessions } from './useMayHaveSessions';

/** Whether to take the car that is still plugged in for the user's own: their last charge was here. */
export const useIsOwnIdleCar = (evse: EvseDetails): boolean => {
  const isPluggedIn = mayBeOwnIdleCar(evse);
  const heardOf = useAppSelector((state) => state.session.lastEvseId);
  // Of a session that was over before the app was opened, only the history tells.
  const skip = !useMayHaveSessions() || !isPluggedIn;
  const { currentData, error } = useGetProfileSessionHistoryQuery({}, { skip });
  const sessions = currentData?.data.map(({ session }) => session);
  // A start that failed elsewhere since then has moved no car.
  const lastCharge = sessions?.find(({ energy }) => energy > 0);
  const places = [heardOf, sessions?.[0]?.evseId, lastCharge?.evseId];
  // Where the history can't be read, the backend decides alone.
  return isPluggedIn && (error !== undefined || places.includes(evse.identifier));
};
