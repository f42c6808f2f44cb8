import { SessionApiTag } from '@/app/cache/tags';
import type { AppThunk } from '@/app/state/AppDispatch';
import { type ChargingSession, PaymentStatusEnum } from '@/backend_client';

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
export const showPayment =
  (sessionId: GivenSessionId, changes: Partial<ChargingSession>): AppThunk =>
  (dispatch) => {
    const change = (session: ChargingSession) => void Object.assign(session, changes);
    dispatch(SessionReads.util.updateQueryData('getSession', sessionId, change));
    dispatch(SessionReads.util.updateQueryData('getFullSession', sessionId, change));
    dispatch(
      SessionReads.util.updateQueryData('getSessionUnpaid', undefined, (unpaid) => {
        const { session } = unpaid;
        if (!session || String(session.id) !== String(sessionId)) return;
        if (changes.paymentStatus === PaymentStatusEnum.Paid) unpaid.session = null;
        else change(session);
      }),
    );
  };

export const tagsOfSession = (sessionId: GivenSessionId) =>
  [`${sessionId}`, `${sessionId}/full`].map((id) => ({ type: SessionApiTag.GetSession, id }));

export const readSessionAgain = (sessionId: GivenSessionId) =>
  SessionReads.util.invalidateTags(tagsOfSession(sessionId));

export const readHistoryAgain = () => SessionReads.util.invalidateTags([SessionApiTag.GetProfileSessionHistory]);
