import type { UserSubscription } from '@/backend_client';

import { useAmountsOf } from './useAmounts';

/** Returns the function that writes the amount due; empty when nothing is due. */
export const useDueAmountOf = () => {
  const amountsOf = useAmountsOf();
  return (subscription: UserSubscription | undefined): string => {
    const due = subscription?.fees?.totalAmount.due ?? 0;
    return due > 0 && subscription?.plan.currencyId ? amountsOf(subscription.plan).inline(due) : '';
  };
};

export const useDueAmount = (subscription: UserSubscription | undefined): string => useDueAmountOf()(subscription);
