import type { SubscriptionSettings } from '@/backend_client';

export const hasEnded = ({ userSubscription }: Pick<SubscriptionSettings, 'userSubscription'>): boolean =>
  !userSubscription || ['cancelled', 'expired'].includes(userSubscription.status);
