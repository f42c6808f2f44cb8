import type { ChargingSession, EvseDetails, EvseId, LocationId, OngoingSessionGroup } from '@/backend_client';

import { getRunningSessionByEvse } from './sessionRules';

export interface SessionPlace {
  /** The EVSE's `id`, or the `identifier` by which sessions name it. */
  evseId?: EvseId | string;
  locationId?: LocationId;
}

/**
 * The session that a screen is about. `evse` is the EVSE with the id `evseId`, once its location is read. If an EVSE is
 * named, a session at another EVSE is never returned: Stop would end it.
 */
export const findActiveSession = (
  groups: readonly OngoingSessionGroup[] | undefined,
  { evseId, locationId }: SessionPlace,
  evse: EvseDetails | undefined,
): ChargingSession | undefined => {
  const there = groups?.filter((group) => !locationId || group.locationId === locationId);
  // The session of a removed charger has no `evseId`. The driver must see and stop it all the same.
  const isNameless = (session: ChargingSession, index: number) => !session.evseId && (locationId || index === 0);
  const nameless = !evseId && there?.flatMap(({ sessions }) => sessions).find(isNameless);
  if (nameless) return nameless;
  const identifier = String(evseId ?? there?.[0]?.sessions[0]?.evseId ?? '');
  return getRunningSessionByEvse({ id: 0, identifier }, there) ?? getRunningSessionByEvse(evse, there);
};
