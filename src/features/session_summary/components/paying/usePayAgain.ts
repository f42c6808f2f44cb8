import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppDispatch } from '@/app/state/hooks';
import { useLastingWork } from '@/app/state/useLastingWork';
import { userStay } from '@/app/state/userStay';
import { type ChargingSession, PaymentStatusEnum, type SessionId } from '@/backend_client';
import { useToast } from '@/design_system';
import { completeConfirmation, completeTransfer } from '@/features/active_session/data/paying/usersPart';
import { useCreateSessionPayMutation } from '@/features/active_session/data/SessionEndpoints';
import { useConfirmScaWeb } from '@/features/payments/components/authentication/useConfirmScaWeb';
import { hasBeenDebited, noteDebit } from '@/features/payments/data/processor/debits';
import { processorFor } from '@/features/payments/data/processor/processorFor';
import { isPaymentProcessorWithSdk } from '@/features/payments/data/processor/processorRules';

import { BankTransferPaymentTarget } from '../../data/paying/BankTransferPaymentTarget';
import {
  judge,
  payByBalance,
  payByCardOrWallet,
  type PayVerdict,
  refusalOf,
} from '../../data/paying/payByCardOrWallet';
import { choosePayRoad, payingOf } from '../../data/paying/payingRules';
import { useAskWallet } from './useAskWallet';
import type { PayingMethod } from './usePayingMethod';

/** The press that pays a finished session, on whichever road its method takes. */
export const usePayAgain = (method: PayingMethod, sessionId: SessionId | undefined) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { showSuccessToast, showErrorToast } = useToast();
  const [createSessionPay] = useCreateSessionPayMutation();
  const { confirmWebSca, loading: isAtBank } = useConfirmScaWeb();
  const askWallet = useAskWallet();
  const paying = useLastingWork(payingOf(sessionId));

  const takeRoad = async (session: ChargingSession): Promise<PayVerdict> => {
    const { id, scaPendingTransaction: waiting } = session;
    const { paymentId: paymentMethodId, bankTransferType } = method;
    const known = method.paymentSettings?.paymentProcessor?.type;
    // In a country whose processor has no sheet, nobody could tell, and the question would never end.
    if (isPaymentProcessorWithSdk(known) && (await hasBeenDebited(payingOf(id)))) {
      dispatch(completeTransfer(id));
      showSuccessToast(t('bank-transfer:sepa.success'));
      return undefined;
    }
    if (method.isBalance) return dispatch(payByBalance(id, t));
    const type = await dispatch(processorFor(waiting, known));
    if (!paymentMethodId) return { isPaid: false, reason: t('common:generic-error.message') };
    switch (choosePayRoad(method, type, waiting)) {
      case 'pse':
        navigation.navigate('PayWithPseBankTransfer', { type: BankTransferPaymentTarget.Session, sessionId: id });
        return undefined;
      case 'sepa': {
        const { data, error } = await createSessionPay({
          sessionId: id,
          payload: { paymentMethodId, bankTransferType },
          type,
        });
        if (!data) return refusalOf(error, t);
        const { paymentReference, paymentStatus } = data;
        if (!paymentReference && paymentStatus === PaymentStatusEnum.Failed) return judge(data, t);
        if (!paymentReference || !navigation.isFocused()) return undefined;
        noteDebit(payingOf(id), paymentReference);
        navigation.navigate('PayWithSepaBankTransfer', { paymentReference, sessionId: id });
        return undefined;
      }
      case 'bankPage': {
        // The summary reads how it went when it is back in view.
        const isConfirmed = await confirmWebSca({
          transactionId: waiting?.id,
          paymentMethodResponse: waiting?.scaMeta,
          shouldInvalidateUnpaidSession: true,
        });
        if (isConfirmed) dispatch(completeConfirmation(session));
        return undefined;
      }
      case 'cardOrWallet':
        return dispatch(payByCardOrWallet({ sessionId: id, paymentMethodId, type }, { askWallet, t }));
    }
  };

  const pay = (session: ChargingSession) =>
    paying.alone(async () => {
      const isSameUser = userStay.sameUser();
      const verdict = await takeRoad(session).catch((error: unknown) => refusalOf(error, t));
      // Nothing is known of it, and the next user may be reading.
      if (!isSameUser()) return;
      if (verdict?.isPaid) showSuccessToast(t('session:summary.thank_you'));
      else if (verdict) showErrorToast(verdict.reason);
    });

  return { pay, isBusy: paying.isRunning || isAtBank };
};
