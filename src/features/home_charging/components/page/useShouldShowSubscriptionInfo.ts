import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { useGetSubscriptionSettingsQuery } from '@/features/subscriptions/data/SubscriptionsEndpoints';

import { needsSubscription } from '../../data/page/pageBlocks';

/** Undefined until it is known. */
export const useShouldShowSubscriptionInfo = ({ subscriptionPlanIds }: { subscriptionPlanIds?: number[] }) => {
  const skip = !subscriptionPlanIds?.length;
  const { currentData, isLoading, isError } = useGetSubscriptionSettingsQuery(undefined, { skip });
  // Who has a plan that can't be read isn't to buy it again, nor kept from charging: the backend knows at the start.
  const isUnread = isError && currentData === undefined;
  const isNeeded = !isUnread && needsSubscription(subscriptionPlanIds, currentData?.userSubscription);
  // The section outlasts the bank's page above it: it waits for that page's answer, and tells what came of it.
  const isFocused = useIsFocused();
  const [isShown, setIsShown] = useState(isNeeded);
  if (isShown !== isNeeded && (isNeeded || isFocused)) setIsShown(isNeeded);
  return isLoading ? undefined : isShown;
};
