import type { UserSubscription } from '@/backend_client';

/** A payment has failed, and no other is under way. */
export const isUnpaid = (subscription?: UserSubscription | null): boolean =>
  Boolean(subscription?.hasFailedPayment) && subscription?.pendingTransaction?.status !== 'pending';
