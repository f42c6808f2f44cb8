import { getMobileSDK } from '@/app/backend/mobileSdk';
import type { Translate } from '@/app/localisation/texts';
import type { AppThunk } from '@/app/state/AppDispatch';
import { userStay } from '@/app/state/userStay';
import { PaymentStatusEnum, type SessionId } from '@/backend_client';
import { showPayment } from '@/features/active_session/data/paying/showPayment';
import { completeTransfer } from '@/features/active_session/data/paying/usersPart';
import { openPayments } from '@/features/payments/data/wallet/openPayments';

import type { PayVerdict } from './payByCardOrWallet';
import { payingOf } from './payingRules';

/** What its user is told of the last payment that they have begun for a session. Nothing: it is over, and another may begin. */
export const settleEarlier =
  (id: SessionId, t: Translate): AppThunk<Promise<PayVerdict>> =>
  async (dispatch) => {
    const sdk = getMobileSDK().until(userStay.signal());
    const isPaid = async () => {
      const { session } = await sdk.sessions().getSessionBySessionId({ session_id: id, withPowerHistory: true });
      if (session.paymentStatus !== PaymentStatusEnum.Paid) return false;
      dispatch(showPayment(id, session));
      return true;
    };
    const end = await dispatch(openPayments.settle(payingOf(id), isPaid));
    if (end === 'open') return { isPaid: false, reason: t('connection-error:title') };
    if (end === 'over') return undefined;
    dispatch(completeTransfer(id));
    return { isPaid: true };
  };
