import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import type { PersonalChargePoint } from '@/backend_client';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import {
  useGetSubscriptionPlansQuery,
  useGetSubscriptionSettingsQuery,
} from '@/features/subscriptions/data/SubscriptionsEndpoints';

import { needsSubscription } from '../../data/page/pageBlocks';

/** Undefined until it is known. A member needs no plan of their own. */
export const useShouldShowSubscriptionInfo = ({
  isOwner,
  subscription,
  ownerHasActiveSubscription,
}: Pick<PersonalChargePoint, 'isOwner' | 'subscription' | 'ownerHasActiveSubscription'>) => {
  const planIds = (isOwner && subscription?.subscriptionPlanIds) || [];
  const skip = planIds.length === 0;
  const { currentData, isLoading } = useGetSubscriptionSettingsQuery(undefined, { skip });
  // Who has a plan that can't be read isn't to buy it again, nor kept from charging: the backend knows at the start.
  const isMissing = currentData !== undefined && needsSubscription(planIds, currentData?.userSubscription);

  // A plan that is no longer sold may run on unseen, and nobody could buy another: then the charger's record tells.
  const areSold = Boolean(useSettings().features?.subscriptions?.isEnabled);
  const mayRunUnseen = isMissing && Boolean(ownerHasActiveSubscription);
  const offered = useGetSubscriptionPlansQuery(undefined, { skip: !mayRunUnseen || !areSold });
  const isOnOffer = Boolean(offered.currentData?.some(({ id }) => planIds.includes(id)));
  const isNeeded = isMissing && (!mayRunUnseen || isOnOffer);

  // The section outlasts the bank's page above it: it waits for that page's answer, and tells what came of it.
  const isFocused = useIsFocused();
  const [isShown, setIsShown] = useState(isNeeded);
  if (isShown !== isNeeded && (isNeeded || isFocused)) setIsShown(isNeeded);
  return isLoading || offered.isLoading ? undefined : isShown;
};
