import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import type { PersonalChargePoint } from '@/backend_client';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import {
  useGetSubscriptionPlansQuery,
  useGetSubscriptionSettingsQuery,
} from '@/features/subscriptions/data/SubscriptionsEndpoints';

import { needsSubscription } from '../../data/page/pageBlocks';

/** Whether the owner has to buy a plan; `undefined` until that is known. A member needs no plan of their own. */
export const useShouldShowSubscriptionInfo = ({
  isOwner,
  subscription,
  ownerHasActiveSubscription,
}: Pick<PersonalChargePoint, 'isOwner' | 'subscription' | 'ownerHasActiveSubscription'>) => {
  const planIds = (isOwner && subscription?.subscriptionPlanIds) || [];
  const skip = planIds.length === 0;
  const { currentData, isLoading } = useGetSubscriptionSettingsQuery(undefined, { skip });
  // If the user's plan can't be read, they aren't told to buy one, and may charge: the backend decides at the start.
  const isMissing = currentData !== undefined && needsSubscription(planIds, currentData?.userSubscription);

  // A plan that is no longer sold may run on unseen, and can't be bought anew: then the charger's record counts.
  const areSold = Boolean(useSettings().features?.subscriptions?.isEnabled);
  const mayRunUnseen = isMissing && Boolean(ownerHasActiveSubscription);
  const offered = useGetSubscriptionPlansQuery(undefined, { skip: !mayRunUnseen || !areSold });
  const isOnOffer = Boolean(offered.currentData?.some(({ id }) => planIds.includes(id)));
  const isNeeded = isMissing && (!mayRunUnseen || isOnOffer);

  // The section stays while the bank's page lies above it: it waits for that page's answer, and tells the result.
  const isFocused = useIsFocused();
  const [isShown, setIsShown] = useState(isNeeded);
  if (isShown !== isNeeded && (isNeeded || isFocused)) setIsShown(isNeeded);
  return isLoading || offered.isLoading ? undefined : isShown;
};
