import { useSyncExternalStore } from 'react';
import { shallowEqual } from 'react-redux';

import { everySecond } from '@/app/state/everySecond';
import { useAppSelector, useAppStore } from '@/app/state/hooks';
import type { ChargingSession, EvseDetails, LocationId, SessionId } from '@/backend_client';

import { findActiveSession, type SessionPlace } from '../rules/findActiveSession';
import { getCurrentSmartChargingSchedule } from '../rules/smartCharging';
import { useGetOngoingSessionsQuery } from '../SessionEndpoints';
import { selectOngoingSessions } from './activeSessionCache';
import { type SteadySession, steadyPartOf } from './SteadySession';
import { useMayHaveSessions } from './useMayHaveSessions';

/** Where the user charges, or the first of several places. */
export const useSessionLocation = (): LocationId | null | undefined =>
  useGetOngoingSessionsQuery(undefined, {
    skip: !useMayHaveSessions(),
    selectFromResult: ({ currentData }) => ({ locationId: currentData?.[0]?.locationId }),
  }).locationId;

/** The session that a screen is about, without its figures: who follows it isn't drawn again with each of them. */
export const useSessionAt = (place: SessionPlace, evse: EvseDetails | undefined): SteadySession | undefined =>
  useAppSelector((state) => {
    const session = findActiveSession(selectOngoingSessions(state).data, place, evse);
    return session && steadyPartOf(session);
  }, shallowEqual);

/**
 * What is read of a running session, anew with each second, however often news come in between. Nothing is drawn again
 * while that stays the same.
 */
export const useLive = <Value>(id: SessionId | undefined, read: (session: ChargingSession | undefined) => Value) => {
  const store = useAppStore();
  return useSyncExternalStore(everySecond, () =>
    read(
      selectOngoingSessions(store.getState())
        .data?.flatMap(({ sessions }) => sessions)
        .find((session) => session.id === id),
    ),
  );
};

/** What its schedule says of this moment: the next entry begins by the clock, without any news. */
export const useCurrentSchedule = (id: SessionId | undefined) =>
  useLive(id, (session) => getCurrentSmartChargingSchedule(session?.smartChargingSchedule));
