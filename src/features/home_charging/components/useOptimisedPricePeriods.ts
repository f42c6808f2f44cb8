import { isToday } from 'date-fns/isToday';

import { type EvseId, type PersonalTariff, PersonalTypeEnum } from '@/backend_client';
import { useGetTariffOptimisedByEvseIdPricePeriodsQuery } from '@/features/tariffs/data/TariffsEndpoints';
import { useFocusCallbacks } from '@/shared/screen_container/useFocusCallbacks';

/** Today's prices of an optimised dynamic tariff, read again whenever the screen comes into view. */
export const useOptimisedPricePeriods = (evseId: EvseId, tariff: PersonalTariff | null | undefined) => {
  const skip = tariff?.type !== PersonalTypeEnum.OptimisedDynamicPricing;
  const { currentData, fulfilledTimeStamp, isLoading, isError, refetch } =
    useGetTariffOptimisedByEvseIdPricePeriodsQuery(evseId, { skip });
  useFocusCallbacks({ focusDelay: 100, onFocus: () => !skip && void refetch() });
  // Today's count also if they can't be read again. Each day has its own.
  const known = isError && !isToday(fulfilledTimeStamp ?? 0) ? undefined : currentData;
  return {
    pricePeriods: known?.pricePeriods ?? [],
    thresholdPrice: tariff?.pricing.thresholdPriceForEnergy ?? 0,
    isLoading,
    isError: isError && !known,
  };
};
