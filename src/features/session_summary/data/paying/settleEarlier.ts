import { getMobileSDK } from '@/app/backend/mobileSdk';
import type { Translate } from '@/app/localisation/texts';
import type { AppThunk } from '@/app/state/AppDispatch';
import { userStay } from '@/app/state/userStay';
import { PaymentStatusEnum, type PaymentTransaction, type SessionId } from '@/backend_client';
import { knownSession, showPayment } from '@/features/active_session/data/paying/showPayment';
import { completeConfirmation, completeTransfer } from '@/features/active_session/data/paying/completePayment';
import { keptPayments } from '@/features/payments/data/wallet/keptPayments';
import { openPayments } from '@/features/payments/data/wallet/openPayments';
import { endPayment } from '@/features/payments/data/wallet/settlePurchase';

import type { PayVerdict } from './payByCardOrWallet';
import { payingOf } from './payingRules';

/**
 * Settles the last payment for a session. Returns what to tell the user, or nothing if another may begin. `replacedId`: a
 * payment that the bank still asks about, though its method is gone.
 */
export const settleEarlier =
  (id: SessionId, t: Translate, replacedId?: PaymentTransaction['id']): AppThunk<Promise<PayVerdict>> =>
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
    // It ends like a payment that the user has left: until it is cancelled, a late yes to it would pay a second time.
    const debt = payingOf(id);
    if (replacedId && !dispatch(keptPayments.read(debt)))
      dispatch(openPayments.keep(debt, { transactionId: replacedId }));
    const end = await dispatch(openPayments.settle(debt, isPaid));
    if (end === 'open') return { isPaid: false, reason: t('connection-error:title') };
    if (end === 'over') return undefined;
    dispatch(completeTransfer(id));
    return { isPaid: true };
  };
