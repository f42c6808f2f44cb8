import type { UserSubscriptionStatusEnum } from '@/backend_client';
import { type UserSubscription } from '@/backend_client';

/** As it is shown: a payment that is still under way makes any subscription pending. */
export const getSubscriptionStatus = (subscription?: UserSubscription): UserSubscriptionStatusEnum | undefined =>
  subscription?.pendingTransaction?.status === 'pending' ? 'pending' : subscription?.status;
