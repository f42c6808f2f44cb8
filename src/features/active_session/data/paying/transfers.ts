import type { AppThunk } from '@/app/state/AppDispatch';

import type { GivenSessionId } from '../rules/GivenSessionId';
import { noteTransfer } from '../sessionSlice';
import { knownSession, showPayment } from './showPayment';

/**
 * The user has done their part of a transfer. The money comes minutes or days later, and until then the backend's record
 * reads as if nothing had begun: nobody is to pay a second time.
 */
export const completeTransfer =
  (sessionId: GivenSessionId): AppThunk =>
  (dispatch) => {
    const session = dispatch(knownSession(sessionId));
    if (session) dispatch(noteTransfer(session));
    dispatch(showPayment(sessionId, { isProcessingBankTransfer: true }));
  };
