import { useGetSubscriptionSettingsQuery } from '@/features/subscriptions/data';

import { needsSubscription } from '../../data/page/pageBlocks';

export const useShouldShowSubscriptionInfo = ({ subscriptionPlanIds }: { subscriptionPlanIds?: number[] }): boolean => {
  const { currentData } = useGetSubscriptionSettingsQuery(undefined, { skip: !subscriptionPlanIds?.length });
  return needsSubscription(subscriptionPlanIds, currentData?.userSubscription);
};
