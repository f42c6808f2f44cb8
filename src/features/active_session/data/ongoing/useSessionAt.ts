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

/** The location where the user charges; the first if there are several. */
export const useSessionLocation = (): LocationId | null | undefined =>
  useGetOngoingSessionsQuery(undefined, {
    skip: !useMayHaveSessions(),
    selectFromResult: ({ currentData }) => ({ locationId: currentData?.[0]?.locationId }),
  }).locationId;

/** The session that a screen is about, without its figures: its components needn't render again with each of them. */
export const useSessionAt = (place: SessionPlace, evse: EvseDetails | undefined): SteadySession | undefined =>
  useAppSelector((state) => {
    const session = findActiveSession(selectOngoingSessions(state).data, place, evse);
    return session && steadyPartOf(session);
  }, shallowEqual);

/**
 * Reads something from a running session once a second, however often events come. Components only render again when
 * the value has changed.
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

/** The entry of the session's schedule that holds now. The next one begins by the clock, without any event. */
export const useCurrentSchedule = (id: SessionId | undefined) =>
  useLive(id, (session) => getCurrentSmartChargingSchedule(session?.smartChargingSchedule));
