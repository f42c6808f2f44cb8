/*
 * Gathers a session, its location, its EVSE and the handlers to start, boost and end it into one
 * object. The place asked for leads to a location, whose zones help to find the session, and the
 * session then leads to its EVSE. Starting, boosting and ending keep their state in hooks of their
 * own, whose results are spread into the returned object.
 */
import { useCallback } from 'react';

import { useAppDispatch } from '@/app/state/hooks';
import { type ChargingSession, SessionStatusEnum } from '@/backend_client';
import { useLocationDetails } from '@/features/locations/components/location/useLocationDetails';
import { getEvse } from '@/features/locations/data/record/getEvse';

import { updateActiveSessionCache } from '../../data/ongoing/activeSessionCache';
import { useSessionAt, useSessionLocation } from '../../data/ongoing/useSessionAt';
import { useStartSessionErrors } from '../../data/refusals/useSessionErrors';
import type { SessionPlace } from '../../data/rules/findActiveSession';
import { hasActiveRunningSession } from '../../data/rules/sessionRules';
import { toSessionStartError } from '../../data/sessionErrors';
import { useSessionBoost } from './useSessionBoost';
import { useSessionEnd } from './useSessionEnd';
import { useSessionStart } from './useSessionStart';

/** The user's session at an EVSE, or their first one, and all that can be done about it. */
export const useChargingSession = ({ evseId, locationId }: SessionPlace = {}) => {
  const dispatch = useAppDispatch();
  const sessionLocation = useSessionLocation();
  // A location that is asked for wins over that of the ongoing session.
  const location = useLocationDetails(locationId ?? sessionLocation);
  const zones = location.locationDetails?.zones;
  const activeSession = useSessionAt({ evseId, locationId }, getEvse(evseId, zones));
  // Looked up by the session's own EVSE id, not by the one asked for, so that evse belongs to
  // activeSession. It can be missing until the zones are read.
  const evse = getEvse(activeSession?.evseId, zones);
  const status = activeSession?.status;

  // startError and boostError are kept out of the returned object and go into sessionError
  // instead, where a start's error hides a boost's.
  const { startError, ...start } = useSessionStart();
  const { boostError, ...boost } = useSessionBoost(activeSession, evse);
  const error = startError ?? boostError;

  return {
    activeSession,
    /** The session's location, once it is read. */
    location,
    evse,
    hasRunningSession: hasActiveRunningSession(status),
    hasSessionStatusFailed: status === SessionStatusEnum.Failed,
    hasSessionStatusExpired: status === SessionStatusEnum.Expired,
    hasSessionStatusUnknown: status === SessionStatusEnum.Unknown,
    ...start,
    ...boost,
    ...useSessionEnd(activeSession),
    sessionError: useStartSessionErrors(error && toSessionStartError(error)),
    updateActiveSessionCache: useCallback(
      (session: ChargingSession) => dispatch(updateActiveSessionCache(session)),
      [dispatch],
    ),
  };
};

export type ChargingSessionControl = ReturnType<typeof useChargingSession>;
