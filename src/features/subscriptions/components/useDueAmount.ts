import type { UserSubscription } from '@/backend_client';

import { useAmountsOf } from './useAmounts';

/** Gives the function that writes out what is due; empty when nothing is. */
export const useDueAmountOf = () => {
  const amountsOf = useAmountsOf();
  return (subscription: UserSubscription | undefined): string => {
    const due = subscription?.fees?.totalAmount.due ?? 0;
    return due > 0 && subscription?.plan.currencyId ? amountsOf(subscription.plan).inline(due) : '';
  };
};

export const useDueAmount = (subscription: UserSubscription | undefined): string => useDueAmountOf()(subscription);
