import { isMember, type UserSubscription, UserSubscriptionStatusEnum } from '@/backend_client';

/** The status to show: "pending" while any payment is under way. A status unknown to the app counts as none. */
export const getSubscriptionStatus = (subscription?: UserSubscription): UserSubscriptionStatusEnum | undefined => {
  if (subscription?.pendingTransaction?.status === 'pending') return 'pending';
  return isMember(UserSubscriptionStatusEnum, subscription?.status) ? subscription.status : undefined;
};
