import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';

import type { ChargingSession, OngoingSessionGroup } from '@/backend_client';

import type { GivenSessionId } from '../rules/GivenSessionId';

export const sessionsIn = (groups: readonly OngoingSessionGroup[]): ChargingSession[] =>
  groups.flatMap(({ sessions }) => sessions);

/** The list with this session in its place; `undefined` when it isn't listed and may not be added. */
export const placeSession = (
  groups: readonly OngoingSessionGroup[],
  session: ChargingSession,
  mayInsert: boolean,
): OngoingSessionGroup[] | undefined => {
  const locationId = Number(session.locationId);
  const isThis = ({ id }: ChargingSession) => String(id) === String(session.id);
  // A listed session stays in its group, even if its location was removed: in another it would be listed twice.
  const group =
    groups.find(({ sessions }) => sessions.some(isThis)) ?? groups.find((other) => other.locationId === locationId);
  const listed = group?.sessions.find(isThis);
  if (!listed && !mayInsert) return undefined;
  if (!group) return [{ locationId, sessions: [session] }, ...groups];
  // Keeps unchanged parts as the same objects, so that their components don't render again.
  const merged = listed && copyWithStructuralSharing(listed, session);
  const sessions = merged
    ? group.sessions.map((other) => (other === listed ? merged : other))
    : [...group.sessions, session];
  return groups.map((other) => (other === group ? { ...group, sessions } : other));
};

/** Removes a session, and its group if that is then empty. Returns the same list if the session isn't in it. */
export const withoutSession = (groups: OngoingSessionGroup[], sessionId: GivenSessionId): OngoingSessionGroup[] => {
  const isOther = ({ id }: ChargingSession) => String(id) !== String(sessionId);
  if (groups.every(({ sessions }) => sessions.every(isOther))) return groups;
  return groups
    .map((group) => (group.sessions.every(isOther) ? group : { ...group, sessions: group.sessions.filter(isOther) }))
    .filter(({ sessions }) => sessions.length > 0);
};
