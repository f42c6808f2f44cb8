import type { ChargingSession, EvseDetails, EvseId, LocationId, OngoingSessionGroup } from '@/backend_client';

import { getRunningSessionByEvse } from './sessionRules';

export interface SessionPlace {
  /** Its `id`, or the `identifier` by which sessions name it. */
  evseId?: EvseId | string;
  locationId?: LocationId;
}

/**
 * The session that a screen is about; `evse` is what `evseId` stands for, once its location is read. Where an EVSE is
 * named, never the session of another: Stop would end it.
 */
export const findActiveSession = (
  groups: readonly OngoingSessionGroup[] | undefined,
  { evseId, locationId }: SessionPlace,
  evse: EvseDetails | undefined,
): ChargingSession | undefined => {
  const there = groups?.filter((group) => !locationId || group.locationId === locationId);
  // A charger that was taken away leaves its session without one, and its driver is to see and stop it all the same.
  const isNameless = (session: ChargingSession, index: number) => !session.evseId && (locationId || index === 0);
  const nameless = !evseId && there?.flatMap(({ sessions }) => sessions).find(isNameless);
  if (nameless) return nameless;
  const identifier = String(evseId ?? there?.[0]?.sessions[0]?.evseId ?? '');
  return getRunningSessionByEvse({ id: 0, identifier }, there) ?? getRunningSessionByEvse(evse, there);
};
