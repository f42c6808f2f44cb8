import { ownMethods } from './paymentMethodRules';
import { usePaymentMethods } from './usePaymentMethods';
import { usualMethod } from './usualMethod';

/**
 * The user's payment methods, and the one of their own that pays when no other is chosen: a company pays for charging,
 * and for nothing else.
 */
export const usePaymentMethodsWithDefault = () => {
  const payment = usePaymentMethods();
  return { ...payment, defaultPaymentMethod: usualMethod(ownMethods(payment.paymentMethods)) };
};
