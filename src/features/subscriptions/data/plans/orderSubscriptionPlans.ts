import type { SubscriptionPlan, UserSubscription } from '@/backend_client';

/** The user's own plan comes first, also when it is no longer on offer. */
export const orderSubscriptionPlans = (
  plans: SubscriptionPlan[],
  userSubscription: UserSubscription | undefined,
): SubscriptionPlan[] => {
  const own = userSubscription?.plan;
  if (!own) return plans;
  return [plans.find(({ id }) => id === own.id) ?? own, ...plans.filter(({ id }) => id !== own.id)];
};
