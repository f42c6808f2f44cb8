import { isMember, type UserSubscription, UserSubscriptionStatusEnum } from '@/backend_client';

/** As it is shown: a payment that is still under way makes any subscription pending. One unknown to the app is none. */
export const getSubscriptionStatus = (subscription?: UserSubscription): UserSubscriptionStatusEnum | undefined => {
  if (subscription?.pendingTransaction?.status === 'pending') return 'pending';
  return isMember(UserSubscriptionStatusEnum, subscription?.status) ? subscription.status : undefined;
};
