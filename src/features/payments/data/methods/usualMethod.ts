import { type PaymentMethod, PaymentMethodTypeEnum } from '@/backend_client';

import { ownMethods, validMethods } from './paymentMethodRules';

const isSubscription = ({ methodType }: PaymentMethod): boolean => methodType === PaymentMethodTypeEnum.Subscription;

/**
 * The saved method that pays unless the user chooses another; always one of those offered. A company's method is preset
 * only if the user has no other at all: beside an expired card of their own, the trip may be private.
 */
export const usualMethod = (
  offered: readonly PaymentMethod[] = [],
  saved: readonly PaymentMethod[] = offered,
): PaymentMethod | undefined => {
  const valid = validMethods(offered);
  const own = ownMethods(valid);
  return (
    valid.find(isSubscription) ??
    own.find((method) => method.default) ??
    own[0] ??
    (saved.length === 1 ? valid[0] : undefined)
  );
};
