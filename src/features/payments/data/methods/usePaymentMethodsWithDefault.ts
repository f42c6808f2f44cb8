import { usePaymentMethods } from './usePaymentMethods';

/** The user's payment methods, and the one that pays when no other is chosen. */
export const usePaymentMethodsWithDefault = () => {
  const payment = usePaymentMethods();
  return { ...payment, defaultPaymentMethod: payment.paymentMethods?.find((method) => method.default) };
};
