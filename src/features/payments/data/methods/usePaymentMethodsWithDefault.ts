import { ownMethods } from './paymentMethodRules';
import { usePaymentMethods } from './usePaymentMethods';
import { usualMethod } from './usualMethod';

/**
 * The user's payment methods, with the one of their own that pays unless they choose another. A company's methods only
 * pay for charging, so none of them is the default.
 */
export const usePaymentMethodsWithDefault = () => {
  const payment = usePaymentMethods();
  return { ...payment, defaultPaymentMethod: usualMethod(ownMethods(payment.paymentMethods)) };
};
