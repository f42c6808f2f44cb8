import { useMemo } from 'react';

import { useAppSelector } from '@/app/state/hooks';
import { selectIsAdHoc, selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { useSettings } from '@/features/operator_settings/data/useSettings';

import { homeChargersToShow, shouldReadHomeChargers, shouldShowHomeChargingTab } from './homeChargingTab';
import { useGetPersonalChargePointsQuery } from './PersonalChargingEndpoints';

/** The user's home chargers, and whether home charging has a tab. `forTab` is for the tab bar. */
export const usePersonalChargePoints = (forTab = false) => {
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const isAdHoc = useAppSelector(selectIsAdHoc);
  const settings = useSettings().features?.personalCharging;
  const situation = { ...settings, hasAccount: isAuthenticated && !isAdHoc };
  const { currentData, isLoading, isError, error, refetch } = useGetPersonalChargePointsQuery(undefined, {
    skip: !shouldReadHomeChargers(situation, forTab),
  });
  const isEnabled = settings?.isEnabled;
  const data = useMemo(() => homeChargersToShow(currentData, isEnabled), [currentData, isEnabled]);
  return {
    data,
    isLoading,
    isError,
    error,
    refetch,
    shouldShowPersonalChargingTab: shouldShowHomeChargingTab(situation, data?.length ?? 0),
    isDefault: settings?.isDefault,
  };
};
