import { useSessionPaymentMethod } from '@/features/payments/components/session_method/useSessionPaymentMethod';
import { PaymentStoreTypes } from '@/features/payments/data/paymentSlice';

/** The method that is to pay a tag's sessions; the balance never does. */
export const useTagPayment = () => useSessionPaymentMethod({ skipBalance: true, type: PaymentStoreTypes.RFID });
