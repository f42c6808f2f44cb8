import type { Translate } from '@/app/localisation/texts';
import {
  type IdTagPayment,
  type PaymentMethod,
  PaymentMethodCardNetworkEnum,
  PaymentMethodTypeEnum,
} from '@/backend_client';

// Both stand in place of a payment method's id, and mean whichever method was used last.
const DEFAULT_PAYMENT_METHOD = 'default';
const AUTO_PAYMENT_METHOD = 'auto';

/** What pays for the sessions that a card or vehicle starts. `method`: the saved one with exactly the stored id. */
export const getRfIdPaymentLabel = (
  stored: IdTagPayment | undefined,
  method: Pick<PaymentMethod, 'name' | 'cardNetwork' | 'methodType'> | undefined,
  t: Translate,
): string => {
  if (!method) {
    const isLastUsed = !stored || stored === DEFAULT_PAYMENT_METHOD || stored === AUTO_PAYMENT_METHOD;
    return isLastUsed ? t('payment_methods:last_used') : t('payment_methods:unknown');
  }
  if (method.cardNetwork === PaymentMethodCardNetworkEnum.Paypal) {
    return t('payment_methods:paypal_account', { number: method.name });
  }
  if (method.methodType === PaymentMethodTypeEnum.Corporate) {
    return t('payment_methods:corporate_billing', { partnerName: method.name });
  }
  return t('payment_methods:credit_card_number', { number: method.name });
};
