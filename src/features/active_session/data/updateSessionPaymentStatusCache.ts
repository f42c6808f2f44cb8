import { SessionApiTag } from '@/app/cache/tags';
import { tell } from '@/app/cache/tell';
import type { AppThunk } from '@/app/state/AppDispatch';
import { type ChargingSession, PaymentStatusEnum } from '@/backend_client';

import { showPayment } from './paying/showPayment';
import type { GivenSessionId } from './rules/GivenSessionId';
import { SessionReads } from './SessionReads';

const { invalidateTags } = SessionReads.util;
const { getFullSession, getSession } = SessionReads.endpoints;

/** Shows the outcome of a payment in every view of the session. */
export const updateSessionPaymentStatusCache =
  (sessionId: GivenSessionId, paymentStatus: PaymentStatusEnum): AppThunk =>
  (dispatch) => {
    if (paymentStatus === PaymentStatusEnum.Paid) {
      dispatch(showPayment(sessionId, { paymentStatus }));
      dispatch(invalidateTags([{ type: SessionApiTag.GetSession, id: String(sessionId) }]));
      return;
    }
    const setStatus = (session: ChargingSession) => ({ ...session, paymentStatus });
    if (paymentStatus === PaymentStatusEnum.Failed) {
      dispatch(tell(getSession, sessionId, setStatus));
      dispatch(invalidateTags([SessionApiTag.GetUnpaidSession]));
    }
    dispatch(tell(getFullSession, sessionId, setStatus));
  };
