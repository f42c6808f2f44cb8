import type {
  AllowedSmartChargingModesEnum,
  Currency,
  ElectricityCostWindow,
  SmartChargingConfiguration,
} from '@/backend_client';

import { SMART_CHARGING_OFF } from '../findSmartChargingMode';
import { arePricesShown } from './formSchemas';
import { fromShownPrice } from './shownPrice';
import type { SmartChargingFormValues, TargetRange, WindowPrices } from './SmartChargingFormValues';
import { ALL_SOLAR, canAddSolar } from './solarDefaults';
import { writeTime } from './times';

export interface SmartChargingSubmitPayload {
  smart_charging: SmartChargingConfiguration;
  track_electricity_cost?: ElectricityCostWindow[];
  dynamic_rates_integration_id?: number;
}

interface Filled {
  mode: AllowedSmartChargingModesEnum | typeof SMART_CHARGING_OFF;
  data: SmartChargingFormValues;
  profileCurrency?: Currency;
  shouldDisplayUseAllGeneratedSolar?: boolean;
  chargetMinMaxValue?: TargetRange;
  /** What the charger had when the form opened. */
  storedPrices?: WindowPrices;
  priceThreshold?: number;
}

const targetOf = ({ mode, data, chargetMinMaxValue }: Filled): SmartChargingConfiguration['target_charge'] => {
  if (!chargetMinMaxValue) return null;
  const [min_kwh, max_kwh] = chargetMinMaxValue;
  const departure_time = writeTime(data.target_departure_time);
  if (mode === 'nord-pool-dayahead-prices') return { min_kwh, max_kwh: min_kwh, departure_time };
  if (!data.with_target_charge) return null;
  return { min_kwh, max_kwh, ...(mode === 'agile-octopus' && { departure_time }) };
};

const solarOf = ({ mode, data, shouldDisplayUseAllGeneratedSolar }: Filled): SmartChargingConfiguration => {
  const { with_solar = false, max_current_from_grid_a, solar_stable_time_sec } = data;
  return {
    ...(canAddSolar(mode) && { use_solar: with_solar }),
    ...((mode === 'solar' || (canAddSolar(mode) && with_solar)) && { max_current_from_grid_a, solar_stable_time_sec }),
    ...(shouldDisplayUseAllGeneratedSolar && {
      use_all_generated_solar: data.use_all_generated_solar ? ALL_SOLAR.yes : ALL_SOLAR.no,
    }),
  };
};

/** The prices outside the schedule, then inside it. An empty list clears those that the charger has. */
const windowsOf = (
  data: SmartChargingFormValues,
  currency: Currency,
  stored?: WindowPrices,
): ElectricityCostWindow[] => {
  const [start, end] = [writeTime(data.start_time), writeTime(data.end_time)];
  if (!arePricesShown(data) || !start || !end) return [];
  return [
    { start_time: end, end_time: start, price: fromShownPrice(data.first_window_price, currency, stored?.[0]) },
    { start_time: start, end_time: end, price: fromShownPrice(data.second_window_price, currency, stored?.[1]) },
  ];
};

const tariffOf = ({ mode, data }: Filled): string | undefined => {
  if (mode === 'agile-octopus') return data.dynamic_octopus_rates_integration_id;
  return mode === 'octopus-go' ? data.off_peak_rates_integration_id : undefined;
};

export const generateSubmitPayload = (filled: Filled): SmartChargingSubmitPayload => {
  const { mode, data, profileCurrency, storedPrices, priceThreshold } = filled;
  if (mode === SMART_CHARGING_OFF) return { smart_charging: { enabled: false } };
  return {
    smart_charging: {
      enabled: true,
      mode,
      ...(mode === 'schedule' && { start_time: writeTime(data.start_time), end_time: writeTime(data.end_time) }),
      ...(mode === 'agile-octopus' && { max_price: priceThreshold }),
      ...(mode === 'nord-pool-dayahead-prices' && { location: data.location }),
      ...(mode !== 'solar' && { target_charge: targetOf(filled) }),
      ...solarOf(filled),
    },
    // Without a currency no price was shown, and the stored ones stay.
    ...(mode === 'schedule' &&
      profileCurrency && { track_electricity_cost: windowsOf(data, profileCurrency, storedPrices) }),
    dynamic_rates_integration_id: Number(tariffOf(filled)) || undefined,
  };
};
