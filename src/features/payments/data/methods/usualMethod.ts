import { type PaymentMethod, PaymentMethodTypeEnum } from '@/backend_client';

import { ownMethods, validMethods } from './paymentMethodRules';

const isSubscription = ({ methodType }: PaymentMethod): boolean => methodType === PaymentMethodTypeEnum.Subscription;

/**
 * The saved method that pays unless the user chooses another; always one of those offered. A company's method is preset
 * only if it is the only one.
 */
export const usualMethod = (offered: readonly PaymentMethod[] = []): PaymentMethod | undefined => {
  const valid = validMethods(offered);
  const own = ownMethods(valid);
  const [first, ...others] = valid;
  return (
    valid.find(isSubscription) ??
    own.find((method) => method.default) ??
    own[0] ??
    (others.length === 0 ? first : undefined)
  );
};
