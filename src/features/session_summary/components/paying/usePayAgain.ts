import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppDispatch } from '@/app/state/hooks';
import { userStay } from '@/app/state/userStay';
import { type ChargingSession, PaymentStatusEnum, type SessionId } from '@/backend_client';
import { useToast } from '@/design_system';
import { completeConfirmation } from '@/features/active_session/data/paying/completePayment';
import { useCreateSessionPayMutation } from '@/features/active_session/data/SessionEndpoints';
import { useAskBank } from '@/features/payments/components/authentication/useAskBank';
import { BankTransferPaymentTarget } from '@/features/payments/data/methods/BankTransferPaymentTarget';
import { processorFor } from '@/features/payments/data/processor/processorFor';
import { useVisit, type Visit } from '@/shared/visit/useVisit';

import {
  judge,
  payByBalance,
  payByCardOrWallet,
  type PayVerdict,
  refusalOf,
} from '../../data/paying/payByCardOrWallet';
import { choosePayRoad, payingOf, waitingFor } from '../../data/paying/payingRules';
import { settleEarlier } from '../../data/paying/settleEarlier';
import { useAskWallet } from './useAskWallet';
import type { PayingMethod } from './usePayingMethod';

/** Pays a finished session when the user presses "pay", in the way that its method needs. */
export const usePayAgain = (method: PayingMethod, sessionId: SessionId | undefined) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { showSuccessToast, showErrorToast } = useToast();
  const [createSessionPay] = useCreateSessionPayMutation();
  const { askBank, isOnPage } = useAskBank({ shouldInvalidateUnpaidSession: true });
  const askWallet = useAskWallet();
  const { act, isActing } = useVisit(payingOf(sessionId));

  const takeRoad = async (session: ChargingSession, visit: Visit): Promise<PayVerdict> => {
    const { id, scaPendingTransaction } = session;
    const waiting = waitingFor(session, method);
    const { paymentId: paymentMethodId, bankTransferType } = method;
    const known = method.paymentSettings?.paymentProcessor?.type;
    const earlier = await dispatch(settleEarlier(id, t, waiting ? undefined : scaPendingTransaction?.id));
    if (earlier) return earlier;
    if (method.isBalance) return dispatch(payByBalance(id, t));
    const type = await dispatch(processorFor(waiting, known));
    const notPaid = { isPaid: false, reason: t('common:generic-error.message') };
    if (!paymentMethodId) return notPaid;
    switch (choosePayRoad(method, type, waiting)) {
      case 'pse':
        if (!visit.isHere()) return notPaid;
        navigation.navigate('PayWithPseBankTransfer', { type: BankTransferPaymentTarget.Session, sessionId: id });
        return undefined;
      case 'sepa': {
        const { data, error } = await createSessionPay({
          sessionId: id,
          payload: { paymentMethodId, bankTransferType },
        });
        if (!data) return refusalOf(error, t);
        const { paymentReference, paymentStatus } = data;
        if (!paymentReference && paymentStatus === PaymentStatusEnum.Failed) return judge(data, t);
        if (!paymentReference) return undefined;
        if (!visit.isHere()) return notPaid;
        navigation.navigate('PayWithSepaBankTransfer', { paymentReference, sessionId: id });
        return undefined;
      }
      case 'bankPage': {
        if (!visit.isHere()) return notPaid;
        // The summary reads the outcome when it is back in view.
        if (waiting && (await askBank(waiting))) dispatch(completeConfirmation(session));
        return undefined;
      }
      case 'cardOrWallet':
        return dispatch(payByCardOrWallet({ sessionId: id, paymentMethodId, type }, { askWallet, askBank, t }));
    }
  };

  const pay = (session: ChargingSession) =>
    act(async (visit) => {
      // Tells nothing after the user has left, when the outcome can't be known.
      const tell = userStay.forThisUser((verdict: PayVerdict) => {
        if (verdict?.isPaid) showSuccessToast(t('session:summary.thank_you'));
        else if (verdict) showErrorToast(verdict.reason);
      });
      tell(await takeRoad(session, visit).catch((error: unknown) => refusalOf(error, t)));
    });

  return { pay, isBusy: isActing || isOnPage };
};
