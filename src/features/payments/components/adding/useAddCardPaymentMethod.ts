import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppDispatch } from '@/app/state/hooks';
import { AuthenticationService } from '@/features/auth/data/state/AuthenticationService';
import { useVisit } from '@/shared/visit/useVisit';

import { usePaymentMethods } from '../../data/methods/usePaymentMethods';
import { readProcessor } from '../../data/processor/processorFor';
import { isPaymentProcessorWithSdk, supportsBankTransferType } from '../../data/processor/processorRules';
import { useStripePaymentSheet } from './useStripePaymentSheet';

interface Options {
  /** Called after the processor's sheet has added a card; other ways open screens of their own. */
  onSuccess?: () => void;
}

/** Adds a payment method, for every button that does so. Guests can only add cards. */
export const useAddCardPaymentMethod = ({ onSuccess }: Options = {}) => {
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
      else if (supportsBankTransferType(processor, 'sepa') && !AuthenticationService.getIsAdHoc())
        navigation.navigate('AddStripePaymentMethodStack');
      else await handlePresentPaymentSheet(onSuccess);
    });

  return { isLoading: isActing || isLoading, handleAddCard, isStripe: isPaymentProcessorWithSdk(known?.type) };
};
