import { useAppSelector } from '@/app/state/hooks';
import { selectIsAdHoc, selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { useSettings } from '@/features/operator_settings/data/useSettings';

import { shouldReadHomeChargers, shouldShowHomeChargingTab } from './homeChargingTab';
import { useGetPersonalChargePointsQuery } from './PersonalChargingEndpoints';

/** The user's home chargers, and whether home charging has a tab. The tab bar asks with `forTab`. */
export const usePersonalChargePoints = (forTab = false) => {
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const isAdHoc = useAppSelector(selectIsAdHoc);
  const settings = useSettings().features?.personalCharging;
  const situation = { ...settings, hasAccount: isAuthenticated && !isAdHoc };
  const { currentData, isLoading, isError, refetch } = useGetPersonalChargePointsQuery(undefined, {
    skip: !shouldReadHomeChargers(situation, forTab),
  });
  return {
    data: currentData,
    isLoading,
    isError,
    refetch,
    shouldShowPersonalChargingTab: shouldShowHomeChargingTab(situation, currentData?.length ?? 0),
    isDefault: settings?.isDefault,
  };
};
