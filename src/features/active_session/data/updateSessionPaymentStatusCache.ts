import { SessionApiTag } from '@/app/cache/tags';
import type { AppThunk } from '@/app/state/AppDispatch';
import { type ChargingSession, PaymentStatusEnum } from '@/backend_client';

import type { GivenSessionId } from './rules/GivenSessionId';
import { SessionReads } from './SessionReads';

const { invalidateTags, updateQueryData } = SessionReads.util;

/** Spreads the outcome of a payment to wherever the session is shown. */
export const updateSessionPaymentStatusCache =
  (sessionId: GivenSessionId, paymentStatus: PaymentStatusEnum): AppThunk =>
  (dispatch) => {
    const setStatus = (session: ChargingSession) => {
      session.paymentStatus = paymentStatus;
    };
    if (paymentStatus === PaymentStatusEnum.Paid) {
      dispatch(invalidateTags([{ type: SessionApiTag.GetSession, id: String(sessionId) }]));
      dispatch(updateQueryData('getSessionUnpaid', undefined, () => ({ session: null })));
    }
    if (paymentStatus === PaymentStatusEnum.Failed) {
      dispatch(updateQueryData('getSession', sessionId, setStatus));
      dispatch(invalidateTags([SessionApiTag.GetUnpaidSession]));
    }
    dispatch(updateQueryData('getFullSession', sessionId, setStatus));
  };
