import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppDispatch } from '@/app/state/hooks';
import { useVisit } from '@/shared/visit/useVisit';

import { usePaymentMethods } from '../../data/methods/usePaymentMethods';
import { readProcessor } from '../../data/processor/processorFor';
import { isPaymentProcessorWithSdk, supportsBankTransferType } from '../../data/processor/processorRules';
import { useStripePaymentSheet } from './useStripePaymentSheet';

interface Options {
  /** Called after the processor's sheet has added a card; other ways open screens of their own. */
  onSuccess?: () => void;
  /** Set for guests, who can only add cards. */
  isAdHoc?: boolean;
}

/** Adds a payment method, for every button that does so. */
export const useAddCardPaymentMethod = ({ onSuccess, isAdHoc }: Options = {}) => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const known = usePaymentMethods().paymentSettings?.paymentProcessor;
  const { act, isActing } = useVisit();
  const { isLoading, handlePresentPaymentSheet } = useStripePaymentSheet();

  const handleAddCard = () =>
    act(async (visit) => {
      // Read again: the page of a former processor would be empty.
      const processor = await dispatch(readProcessor());
      if (!visit.isHere()) return;
      if (!isPaymentProcessorWithSdk(processor?.type)) navigation.navigate('AddCardPaymentMethod');
      else if (supportsBankTransferType(processor, 'sepa') && !isAdHoc)
        navigation.navigate('AddStripePaymentMethodStack');
      else if (await handlePresentPaymentSheet()) onSuccess?.();
    });

  return { isLoading: isActing || isLoading, handleAddCard, isStripe: isPaymentProcessorWithSdk(known?.type) };
};
