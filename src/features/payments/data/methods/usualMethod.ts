import { type PaymentMethod, PaymentMethodTypeEnum } from '@/backend_client';

import { ownMethods, validMethods } from './paymentMethodRules';

const isSubscription = ({ methodType }: PaymentMethod): boolean => methodType === PaymentMethodTypeEnum.Subscription;

/**
 * The saved method that pays unless the user chooses another. It is given those that they may choose, and so is always
 * one of them. A company pays by itself for who has nothing of their own, and never one of several.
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
