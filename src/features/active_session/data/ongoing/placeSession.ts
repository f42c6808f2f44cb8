import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';

import type { ChargingSession, OngoingSessionGroup } from '@/backend_client';

import type { GivenSessionId } from '../rules/GivenSessionId';

export const sessionsIn = (groups: readonly OngoingSessionGroup[]): ChargingSession[] =>
  groups.flatMap(({ sessions }) => sessions);

/** The list with this session in its place; nothing when it is not listed and may not be added. */
export const placeSession = (
  groups: readonly OngoingSessionGroup[],
  session: ChargingSession,
  mayInsert: boolean,
): OngoingSessionGroup[] | undefined => {
  const locationId = Number(session.locationId);
  const isThis = ({ id }: ChargingSession) => String(id) === String(session.id);
  // Where it is listed it stays, though its location is taken away meanwhile: elsewhere it would be a second one.
  const group =
    groups.find(({ sessions }) => sessions.some(isThis)) ?? groups.find((other) => other.locationId === locationId);
  const listed = group?.sessions.find(isThis);
  if (!listed && !mayInsert) return undefined;
  if (!group) return [{ locationId, sessions: [session] }, ...groups];
  // What is alike in both stays the same object, so that who shows it isn't drawn again.
  const merged = listed && copyWithStructuralSharing(listed, session);
  const sessions = merged
    ? group.sessions.map((other) => (other === listed ? merged : other))
    : [...group.sessions, session];
  return groups.map((other) => (other === group ? { ...group, sessions } : other));
};

/** A group goes with its last session. The same list when the session isn't in it. */
export const withoutSession = (groups: OngoingSessionGroup[], sessionId: GivenSessionId): OngoingSessionGroup[] => {
  const isOther = ({ id }: ChargingSession) => String(id) !== String(sessionId);
  if (groups.every(({ sessions }) => sessions.every(isOther))) return groups;
  return groups
    .map((group) => (group.sessions.every(isOther) ? group : { ...group, sessions: group.sessions.filter(isOther) }))
    .filter(({ sessions }) => sessions.length > 0);
};
