/*
 * Reads, changes and invalidates the cached copies of a session. The same session can be cached by
 * two queries, getSession and getFullSession, so lookups try both and the tags cover both.
 */
import { SessionApiTag } from '@/app/cache/tags';
import type { AppThunk } from '@/app/state/AppDispatch';
import type { ChargingSession } from '@/backend_client';

import { changeSession } from '../changeSession';
import type { GivenSessionId } from '../rules/GivenSessionId';
import { SessionReads } from '../SessionReads';

/** The session as the screens know it. */
export const knownSession =
  (sessionId: GivenSessionId): AppThunk<ChargingSession | undefined> =>
  (_, getState) => {
    const { getSession, getFullSession } = SessionReads.endpoints;
    // Select only looks at the cache and requests nothing. The getSession copy wins if both have
    // data; with neither, the result is undefined.
    return [getSession, getFullSession].map((read) => read.select(sessionId)(getState()).data).find(Boolean);
  };

/** Shows the outcome of a payment in every view of the session. */
export const showPayment = (sessionId: GivenSessionId, changes: Partial<ChargingSession>): AppThunk =>
  changeSession(sessionId, (session) => ({ ...session, ...changes }));

/**
 * Session 48120 gives the ids "48120" and "48120/full", whether the id is a number or a string.
 */
export const tagsOfSession = (sessionId: GivenSessionId) =>
  [`${sessionId}`, `${sessionId}/full`].map((id) => ({ type: SessionApiTag.GetSession, id }));

export const readSessionAgain = (sessionId: GivenSessionId) =>
  SessionReads.util.invalidateTags(tagsOfSession(sessionId));

export const readHistoryAgain = () => SessionReads.util.invalidateTags([SessionApiTag.GetProfileSessionHistory]);
