import { useAppDispatch } from '@/app/state/hooks';
import type { PaymentTransaction } from '@/backend_client';
import { useVisit, type Visit } from '@/shared/visit/useVisit';

import { usePaymentMethods } from '../../data/methods/usePaymentMethods';
import { PaymentProcessorService } from '../../data/processor/PaymentProcessorService';
import { processorFor } from '../../data/processor/processorFor';
import { isPaymentProcessorWithSdk } from '../../data/processor/processorRules';
import type { AskBank, BankAnswer } from '../../data/processor/transactionRules';
import { useConfirmScaWeb, type WebScaRequest } from './useConfirmScaWeb';

/** Has the user confirm a payment to their bank, wherever that asks: in the processor's sheet, or on a page of its own. */
export const useAskBank = (page: Pick<WebScaRequest, 'shouldInvalidateUnpaidSession' | 'checkForAuthorized'> = {}) => {
  const dispatch = useAppDispatch();
  const known = usePaymentMethods().paymentSettings?.paymentProcessor?.type;
  const { act } = useVisit();
  const { confirmWebSca, loading: isOnPage, onCancel: closePage } = useConfirmScaWeb();

  const ask = async (payment: PaymentTransaction, visit: Visit): Promise<BankAnswer> => {
    const { id: transactionId, scaMeta } = payment;
    const processor = scaMeta ? await dispatch(processorFor(payment, known)) : undefined;
    if (!visit.isHere()) return 'open';
    if (isPaymentProcessorWithSdk(processor)) {
      const answer = await PaymentProcessorService.completePayment(processor, scaMeta);
      return answer?.error ? 'refused' : 'confirmed';
    }
    if (!scaMeta?.redirectUrl) return 'open';
    return (await confirmWebSca({ ...page, transactionId, paymentMethodResponse: scaMeta })) ? 'confirmed' : 'open';
  };

  const askBank: AskBank = async (payment) => {
    let answer: BankAnswer = 'open';
    await act(async (visit) => {
      answer = await ask(payment, visit);
    });
    return answer;
  };
  return { askBank, isOnPage, closePage };
};
