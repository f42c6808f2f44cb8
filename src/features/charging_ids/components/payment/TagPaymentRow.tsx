/*
 * Shows the payment method that useTagPayment finds for a tag and, on a change, opens the modal
 * PaymentSessionMethods screen for RFID payments.
 */
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { PaymentMethodRow } from '@/features/payments/components/session_method/PaymentMethodRow';
import { PaymentStoreTypes } from '@/features/payments/data/paymentSlice';

import { useTagPayment } from './useTagPayment';

interface Props {
  disabled?: boolean;
  skipSepaNonTokenized?: boolean;
}

export const TagPaymentRow = ({ disabled, skipSepaNonTokenized }: Props) => {
  const navigation = useAppNavigation();
  const method = useTagPayment();
  // No callback goes along: skipBalance and type repeat what useTagPayment asks for, so both sides
  // deal with the same choice.
  const change = () =>
    navigation.navigate('PaymentSessionMethods', {
      presentationMode: 'modal',
      skipBalance: true,
      skipSepaNonTokenized,
      type: PaymentStoreTypes.RFID,
    });
  return <PaymentMethodRow method={method} isChangeDisabled={disabled} onChange={change} />;
};
