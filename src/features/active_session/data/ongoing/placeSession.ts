import type { ChargingSession, OngoingSessionGroup } from '@/backend_client';

/** The list with this session in its place; nothing when it is not listed and may not be added. */
export const placeSession = (
  groups: readonly OngoingSessionGroup[],
  session: ChargingSession,
  mayInsert: boolean,
): OngoingSessionGroup[] | undefined => {
  const locationId = Number(session.locationId);
  const group = groups.find((other) => other.locationId === locationId);
  const isListed = group?.sessions.some(({ id }) => String(id) === String(session.id)) ?? false;
  if (!isListed && !mayInsert) return undefined;
  if (!group) return [{ locationId, sessions: [session] }, ...groups];
  const sessions = isListed
    ? group.sessions.map((other) => (String(other.id) === String(session.id) ? session : other))
    : [...group.sessions, session];
  return groups.map((other) => (other === group ? { ...group, sessions } : other));
};
