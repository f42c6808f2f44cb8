import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { useGetSubscriptionSettingsQuery } from '@/features/subscriptions/data/SubscriptionsEndpoints';

import { needsSubscription } from '../../data/page/pageBlocks';

/** Undefined until it is known. */
export const useShouldShowSubscriptionInfo = ({ subscriptionPlanIds }: { subscriptionPlanIds?: number[] }) => {
  const { currentData, isLoading } = useGetSubscriptionSettingsQuery(undefined, { skip: !subscriptionPlanIds?.length });
  const isNeeded = needsSubscription(subscriptionPlanIds, currentData?.userSubscription);
  // The section outlasts the bank's page above it: it waits for that page's answer, and tells what came of it.
  const isFocused = useIsFocused();
  const [isShown, setIsShown] = useState(isNeeded);
  if (isShown !== isNeeded && (isNeeded || isFocused)) setIsShown(isNeeded);
  return isLoading ? undefined : isShown;
};
