import { useState } from 'react';

import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppDispatch } from '@/app/state/hooks';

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
  const [isReading, setReading] = useState(false);
  const { isLoading, handlePresentPaymentSheet } = useStripePaymentSheet();

  const handleAddCard = async (): Promise<void> => {
    // On a former processor's road the user would find an empty page.
    setReading(true);
    const processor = await dispatch(readProcessor());
    setReading(false);
    if (!navigation.isFocused()) return;
    if (!isPaymentProcessorWithSdk(processor?.type)) navigation.navigate('AddCardPaymentMethod');
    else if (supportsBankTransferType(processor, 'sepa') && !isAdHoc)
      navigation.navigate('AddStripePaymentMethodStack');
    else if (await handlePresentPaymentSheet()) onSuccess?.();
  };

  return { isLoading: isReading || isLoading, handleAddCard, isStripe: isPaymentProcessorWithSdk(known?.type) };
};
