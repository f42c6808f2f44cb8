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

/** What its user is told of the last payment that they have begun for a session. Nothing: it is over, and another may begin. */
export const settleEarlier =
  (id: SessionId, t: Translate): AppThunk<Promise<PayVerdict>> =>
  async (dispatch) => {
    const stay = userStay.signal();
    const session = dispatch(knownSession(id));
    const { stripeClientSecret: secret } = session?.scaPendingTransaction?.scaMeta ?? {};
    // Who has said yes in a sheet while the phone closed the app is back before the backend has heard of it.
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
