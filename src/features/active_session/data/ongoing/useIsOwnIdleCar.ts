import { useAppSelector } from '@/app/state/hooks';
import type { ChargingSession, EvseDetails } from '@/backend_client';
import { mayBeOwnIdleCar } from '@/features/locations/data/evseRules';

import { useGetProfileSessionHistoryQuery } from '../SessionEndpoints';
import { useMayHaveSessions } from './useMayHaveSessions';

/** Whether the session's car may still be there. Others may have charged at a driver's usual charger since. */
const mayStillStand = (
  { evseId, stoppedAt }: Pick<ChargingSession, 'evseId' | 'stoppedAt'>,
  { identifier, startedAt }: EvseDetails,
): boolean => evseId === identifier && !(Date.parse(startedAt ?? '') > Date.parse(stoppedAt ?? ''));

/** Whether to take the car that is still plugged in for the user's own: their last charge was here. */
export const useIsOwnIdleCar = (evse: EvseDetails): boolean => {
  const isPluggedIn = mayBeOwnIdleCar(evse);
  const heardOf = useAppSelector((state) => state.session.latest);
  // Of a session that was over before the app was opened, only the history tells.
  const skip = !useMayHaveSessions() || !isPluggedIn;
  const { currentData, error } = useGetProfileSessionHistoryQuery({}, { skip });
  const sessions = currentData?.data.map(({ session }) => session);
  // A start that failed elsewhere since then has moved no car.
  const lastCharge = sessions?.find(({ energy }) => energy > 0);
  const wasLastHere = [heardOf, sessions?.[0], lastCharge].some((session) => session && mayStillStand(session, evse));
  // Where the history can't be read, the backend decides alone.
  return isPluggedIn && (error !== undefined || wasLastHere);
};
