import type { UserSubscription } from '@/backend_client';

/** A cancelled plan still runs until its end. */
export const isPlanRunning = (subscription: UserSubscription | null | undefined): subscription is UserSubscription =>
  subscription?.status === 'active' || subscription?.status === 'cancelled';
