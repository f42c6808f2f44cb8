import type { ComponentType } from 'react';

import type { ScreenName } from '@/app/routes/ScreenName';

import * as layouts from './skeletonLayouts';

const skeletons: Partial<Record<ScreenName, ComponentType>> = {
  SessionSummary: layouts.SessionSummarySkeleton,
  ChargingHistory: layouts.ChargingHistorySkeleton,
  ActiveSession: layouts.ActiveSessionSkeleton,
  StartChargingSession: layouts.StartChargingSessionSkeleton,
  Help: layouts.InfoSkeleton,
  Favorites: layouts.FavoritesSkeleton,
  PricesPrognosis: layouts.PricesPrognosisSkeleton,
  TopUpBalance: layouts.PackageSelectionSkeleton,
  AutoTopUp: layouts.AutoTopUpSkeleton,
  ChargingFees: layouts.ChargingFeesSkeleton,
  SubscriptionsBillingHistory: layouts.SubscriptionBillingHistorySkeleton,
  PersonalChargingSharedAccess: layouts.PersonalChargingSharedAccessSkeleton,
};

/** What stands in for a screen's content while it loads; few screens have one. */
export const getSkeleton = (route: ScreenName | undefined): ComponentType | undefined => route && skeletons[route];
