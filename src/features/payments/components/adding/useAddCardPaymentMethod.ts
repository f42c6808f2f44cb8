import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppDispatch } from '@/app/state/hooks';
import { useVisit } from '@/shared/visit/useVisit';

import { usePaymentMethods } from '../../data/methods/usePaymentMethods';
import { readProcessor } from '../../data/processor/processorFor';
import { isPaymentProcessorWithSdk, supportsBankTransferType } from '../../data/processor/processorRules';
import { useStripePaymentSheet } from './useStripePaymentSheet';

interface Options {
  /** After the processor's sheet; the other roads are screens of their own. */
  onSuccess?: () => void;
  /** A guest is offered cards only. */
  isAdHoc?: boolean;
}

/** What every button does that adds a payment method. */
export const useAddCardPaymentMethod = ({ onSuccess, isAdHoc }: Options = {}) => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const known = usePaymentMethods().paymentSettings?.paymentProcessor;
  const { act, isActing } = useVisit();
  const { isLoading, handlePresentPaymentSheet } = useStripePaymentSheet();

  const handleAddCard = () =>
    act(async (visit) => {
      // On a former processor's road the user would find an empty page.
      const processor = await dispatch(readProcessor());
      if (!visit.isHere()) return;
      if (!isPaymentProcessorWithSdk(processor?.type)) navigation.navigate('AddCardPaymentMethod');
      else if (supportsBankTransferType(processor, 'sepa') && !isAdHoc)
        navigation.navigate('AddStripePaymentMethodStack');
      else if (await handlePresentPaymentSheet()) onSuccess?.();
    });

  return { isLoading: isActing || isLoading, handleAddCard, isStripe: isPaymentProcessorWithSdk(known?.type) };
};
