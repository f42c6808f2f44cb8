import type { UserSubscription } from '@/backend_client';

/** Whether sessions at home, or in public, go on the plan's bill. */
export const gathersFees = (subscription: UserSubscription | null, where: 'home' | 'public'): boolean => {
  const gathers = subscription?.status === 'active' && subscription.plan.postPaidSessionsAccumulation;
  return gathers === 'personal_commercial' || (gathers === 'personal' && where === 'home');
};
