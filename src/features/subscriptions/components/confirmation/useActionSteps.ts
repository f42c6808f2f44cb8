import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppDispatch } from '@/app/state/hooks';
import { useConfirmScaWeb } from '@/features/payments/components/authentication/useConfirmScaWeb';
import { usePaymentMethods } from '@/features/payments/data/methods/usePaymentMethods';
import { PaymentProcessorService } from '@/features/payments/data/processor/PaymentProcessorService';
import { processorFor } from '@/features/payments/data/processor/processorFor';
import { isPaymentProcessorWithSdk } from '@/features/payments/data/processor/processorRules';

import type { ActionSteps } from '../../data/actions/subscriptionActions';
import { readSubscriptionSettingsAgain } from '../../data/SubscriptionsEndpoints';
import { useSubscriptionData } from '../../data/useSubscriptionData';
import { useSubscriptionMutations } from '../../data/useSubscriptionMutations';
import { useDueAmount } from '../useDueAmount';

/** The app's side of the actions on a subscription. */
export const useActionSteps = (): ActionSteps => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { userSubscription } = useSubscriptionData();
  const { activate, cancel, pay, cancelSCA } = useSubscriptionMutations();
  const { confirmWebSca, onCancel } = useConfirmScaWeb();
  const processor = usePaymentMethods().paymentSettings?.paymentProcessor?.type;
  const isOnBankPage = !isPaymentProcessorWithSdk(processor);

  return {
    t,
    held: userSubscription,
    dueAmount: useDueAmount(userSubscription),
    activate,
    cancel: () => cancel(),
    pay,
    cancelSCA: async (transactionId) => {
      const result = await cancelSCA(transactionId);
      if (!result.error) onCancel();
      return result;
    },
    readSettings: () => dispatch(readSubscriptionSettingsAgain()),
    isOnBankPage,
    authenticate: async (payment) => {
      const { id, scaMeta } = payment;
      const asking = await dispatch(processorFor(payment, processor));
      if (!isPaymentProcessorWithSdk(asking))
        return confirmWebSca({ transactionId: id, paymentMethodResponse: scaMeta });
      return PaymentProcessorService.handleSCATransaction(asking, scaMeta).then(
        () => true,
        () => false,
      );
    },
  };
};
