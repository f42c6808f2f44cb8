import { useSyncExternalStore } from 'react';
import { shallowEqual } from 'react-redux';

import { everySecond } from '@/app/state/everySecond';
import { useAppSelector, useAppStore } from '@/app/state/hooks';
import type { ChargingSession, EvseDetails, LocationId, SessionId } from '@/backend_client';

import { findActiveSession, type SessionPlace } from '../rules/findActiveSession';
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

/** A running session with its figures, which are drawn with the seconds, however often news come in between. */
export const useLiveSession = (id: SessionId | undefined): ChargingSession | undefined => {
  const store = useAppStore();
  return useSyncExternalStore(everySecond, () =>
    selectOngoingSessions(store.getState())
      .data?.flatMap(({ sessions }) => sessions)
      .find((session) => session.id === id),
  );
};
