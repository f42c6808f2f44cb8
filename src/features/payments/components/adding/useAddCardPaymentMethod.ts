import { useAppNavigation } from '@/app/routes/useAppNavigation';

import { isPaymentProcessorWithSdk, supportsBankTransferType, usePaymentMethods } from '../../data';
import { useStripePaymentSheet } from './useStripePaymentSheet';

interface Options {
  /** After the processor's sheet; the other roads are screens of their own. */
  onSuccess?: () => void;
  /** A guest is offered cards only. */
  isAdHoc?: boolean;
}

/** What every button does that adds a payment method. */
export const useAddCardPaymentMethod = ({ onSuccess, isAdHoc }: Options = {}) => {
  const navigation = useAppNavigation();
  const processor = usePaymentMethods().paymentSettings?.paymentProcessor;
  const { isLoading, handlePresentPaymentSheet } = useStripePaymentSheet();
  const isStripe = isPaymentProcessorWithSdk(processor?.type);

  const handleAddCard = async (): Promise<void> => {
    if (!isStripe) navigation.navigate('AddCardPaymentMethod');
    else if (supportsBankTransferType(processor, 'sepa') && !isAdHoc)
      navigation.navigate('AddStripePaymentMethodStack');
    else if (await handlePresentPaymentSheet()) onSuccess?.();
  };

  return { isLoading, handleAddCard, isStripe };
};
