import { useAppDispatch } from '@/app/state/hooks';
import { useVisit, type Visit } from '@/shared/visit/useVisit';

import { usePaymentMethods } from '../../data/methods/usePaymentMethods';
import { PaymentProcessorService } from '../../data/processor/PaymentProcessorService';
import { processorFor } from '../../data/processor/processorFor';
import { isPaymentProcessorWithSdk } from '../../data/processor/processorRules';
import type { AskBank, ToConfirm } from '../../data/processor/transactionRules';
import { useConfirmScaWeb, type WebScaRequest } from './useConfirmScaWeb';

/** Has the user confirm a payment to their bank: in the processor's sheet, or on a page. */
export const useAskBank = (page: Pick<WebScaRequest, 'shouldInvalidateUnpaidSession' | 'checkForAuthorized'> = {}) => {
  const dispatch = useAppDispatch();
  const known = usePaymentMethods().paymentSettings?.paymentProcessor?.type;
  const { act } = useVisit();
  const { confirmWebSca, loading: isOnPage, onCancel: closePage } = useConfirmScaWeb();

  const ask = async (payment: ToConfirm, { isHere }: Visit): Promise<boolean> => {
    const { id: transactionId, scaMeta } = payment;
    const processor = scaMeta?.stripeClientSecret ? await dispatch(processorFor(payment, known)) : undefined;
    if (!isHere()) return false;
    if (isPaymentProcessorWithSdk(processor)) {
      await PaymentProcessorService.handleSCATransaction(processor, scaMeta);
      return true;
    }
    return Boolean(scaMeta?.redirectUrl) && confirmWebSca({ ...page, transactionId, paymentMethodResponse: scaMeta });
  };

  const askBank: AskBank = async (payment) => {
    let isConfirmed = false;
    await act(async (visit) => {
      isConfirmed = await ask(payment, visit);
    });
    return isConfirmed;
  };
  return { askBank, isOnPage, closePage };
};
