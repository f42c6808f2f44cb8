import { SessionApiTag } from '@/app/cache/tags';
import type { AppThunk } from '@/app/state/AppDispatch';
import type { ChargingSession } from '@/backend_client';

import { changeSession } from '../changeSession';
import type { GivenSessionId } from '../rules/GivenSessionId';
import { SessionReads } from '../SessionReads';

/** As it is on screen. */
export const knownSession =
  (sessionId: GivenSessionId): AppThunk<ChargingSession | undefined> =>
  (_, getState) => {
    const { getSession, getFullSession } = SessionReads.endpoints;
    return [getSession, getFullSession].map((read) => read.select(sessionId)(getState()).data).find(Boolean);
  };

/** Wherever the session is on screen it is the one that has just been paid, or not. */
export const showPayment = (sessionId: GivenSessionId, changes: Partial<ChargingSession>): AppThunk =>
  changeSession(sessionId, (session) => ({ ...session, ...changes }));

export const tagsOfSession = (sessionId: GivenSessionId) =>
  [`${sessionId}`, `${sessionId}/full`].map((id) => ({ type: SessionApiTag.GetSession, id }));

export const readSessionAgain = (sessionId: GivenSessionId) =>
  SessionReads.util.invalidateTags(tagsOfSession(sessionId));

export const readHistoryAgain = () => SessionReads.util.invalidateTags([SessionApiTag.GetProfileSessionHistory]);
