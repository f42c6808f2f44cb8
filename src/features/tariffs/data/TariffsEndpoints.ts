import { api } from '@/app/cache/api';
import { fromBackend, withRetries } from '@/app/cache/fromBackend';
import { CHANGES_UNHEARD, TariffsApiTag } from '@/app/cache/tags';
import type {
  Day,
  EvseId,
  OffPeakSettings,
  OptimisedPricePeriods,
  TariffId,
  TariffPricePeriod,
  TouPricePeriods,
} from '@/backend_client';

const RETRIED = { maxRetries: 2 };

export const TariffsEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    /** The price periods of an EVSE with price type "energy tou". */
    getTariffTouPricePeriods: build.query<TouPricePeriods, EvseId>({
      queryFn: withRetries(
        fromBackend((sdk, evseId) => sdk.tariffs().getTariffTouByEvseIdPricePeriods({ evseId })),
        RETRIED,
      ),
      providesTags: [TariffsApiTag.TariffTouPricePeriods, CHANGES_UNHEARD],
    }),

    /** One day's price periods of a tariff with price type "standard_tod". */
    getTariffPricePeriods: build.query<TariffPricePeriod[], { tariffId: TariffId; date: Day }>({
      queryFn: withRetries(
        fromBackend((sdk, { tariffId, date }) =>
          sdk.tariffs().getTariffByTariffGroupPricePeriods({ tariffGroup: Number(tariffId), date }),
        ),
        RETRIED,
      ),
      providesTags: [TariffsApiTag.TariffPricePeriods, CHANGES_UNHEARD],
    }),

    /** The power that an off-peak session can count on, in kW. */
    getTariffOffPeakSettings: build.query<OffPeakSettings['maxPower'] | null, EvseId>({
      queryFn: withRetries(
        fromBackend(async (sdk, evseId) => {
          const settings = await sdk.tariffs().getChargePointByEvseIdOffPeakSettings({ evseId });
          return settings?.maxPower ?? null;
        }),
        RETRIED,
      ),
    }),

    getTariffOptimisedByEvseIdPricePeriods: build.query<OptimisedPricePeriods, EvseId>({
      queryFn: withRetries(
        fromBackend((sdk, evseId) => sdk.tariffs().getTariffOptimisedByEvseIdPricePeriods({ evseId })),
        RETRIED,
      ),
      // Each day has its own cheap hours.
      providesTags: [CHANGES_UNHEARD],
    }),
  }),
});

export const {
  useLazyGetTariffTouPricePeriodsQuery,
  useLazyGetTariffPricePeriodsQuery,
  useGetTariffOffPeakSettingsQuery,
  useGetTariffOptimisedByEvseIdPricePeriodsQuery,
} = TariffsEndpoints;
