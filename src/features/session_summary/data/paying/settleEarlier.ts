import { getMobileSDK } from '@/app/backend/mobileSdk';
import type { Translate } from '@/app/localisation/texts';
import type { AppThunk } from '@/app/state/AppDispatch';
import { userStay } from '@/app/state/userStay';
import { PaymentStatusEnum, type SessionId } from '@/backend_client';
import { knownSession, showPayment } from '@/features/active_session/data/paying/showPayment';
import { completeConfirmation, completeTransfer } from '@/features/active_session/data/paying/completePayment';
import { openPayments } from '@/features/payments/data/wallet/openPayments';
import { endPayment } from '@/features/payments/data/wallet/settlePurchase';

import type { PayVerdict } from './payByCardOrWallet';
import { payingOf } from './payingRules';

/** Settles the last payment for a session. Returns what to tell the user, or nothing if another may begin. */
export const settleEarlier =
  (id: SessionId, t: Translate): AppThunk<Promise<PayVerdict>> =>
  async (dispatch) => {
    const stay = userStay.signal();
    const session = dispatch(knownSession(id));
    const { stripeClientSecret: secret } = session?.scaPendingTransaction?.scaMeta ?? {};
    // The user may have said yes in a sheet just before the phone closed the app. The backend hears of it later.
    const isConfirmed = secret && (await dispatch(endPayment({ secret, at: Date.now() }))) === 'bought';
    if (session && isConfirmed && !stay.aborted) {
      dispatch(completeConfirmation(session));
      return { isPaid: true };
    }
    const sdk = getMobileSDK().until(stay);
    const isPaid = async () => {
      const { session: now } = await sdk.sessions().getSessionBySessionId({ session_id: id, withPowerHistory: true });
      if (now.paymentStatus !== PaymentStatusEnum.Paid) return false;
      dispatch(showPayment(id, now));
      return true;
    };
    const end = await dispatch(openPayments.settle(payingOf(id), isPaid));
    if (end === 'open') return { isPaid: false, reason: t('connection-error:title') };
    if (end === 'over') return undefined;
    dispatch(completeTransfer(id));
    return { isPaid: true };
  };
