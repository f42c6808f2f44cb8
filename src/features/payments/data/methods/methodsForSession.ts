import { type EvseId, type PaymentMethod, PaymentMethodTypeEnum } from '@/backend_client';

import { isSelectedPaymentMethodCard, isSelectedPaymentMethodSepa } from './paymentMethodRules';

interface Occasion {
  isCrossOperator?: boolean;
  evseId?: EvseId;
  areSavedMethodsAllowed: boolean;
  areSubscriptionsEnabled: boolean;
}

const mayPay = (method: PaymentMethod, occasion: Occasion): boolean => {
  const { methodType, bankTransferType, eligibleAssets, hasExpired } = method;
  if (occasion.isCrossOperator) {
    const isTaken = isSelectedPaymentMethodCard(methodType) || isSelectedPaymentMethodSepa(bankTransferType);
    return isTaken && occasion.areSavedMethodsAllowed;
  }
  const isSubscription = methodType === PaymentMethodTypeEnum.Subscription;
  if (!occasion.areSavedMethodsAllowed && !isSubscription && methodType !== PaymentMethodTypeEnum.Corporate)
    return false;
  if (eligibleAssets && occasion.evseId) return eligibleAssets.includes(occasion.evseId);
  return !hasExpired && (occasion.areSubscriptionsEnabled || !isSubscription);
};

/** The saved methods among which the user chooses for a session. */
export const methodsForSession = (methods: readonly PaymentMethod[] | undefined, occasion: Occasion): PaymentMethod[] =>
  methods?.filter((method) => mayPay(method, occasion)) ?? [];
