import type { UserSubscription } from '@/backend_client';

import { useAmounts } from './useAmounts';

/** Written out; empty when nothing is due. */
export const useDueAmount = (subscription: UserSubscription | undefined): string => {
  const { inline } = useAmounts(subscription?.plan);
  const due = subscription?.fees?.totalAmount.due ?? 0;
  return due > 0 && subscription?.plan.currencyId ? inline(due) : '';
};
