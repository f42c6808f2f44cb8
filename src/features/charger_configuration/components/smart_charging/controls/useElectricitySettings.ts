import type { Currency } from '@/backend_client';
import { useGetSettingPersonalChargingQuery } from '@/features/home_charging/data/PersonalChargingEndpoints';

const PRICE_VALUE_MIN = 0;
const PRICE_VALUE_MAX = 1;
/** A threshold has two decimals; a finer step would round back to where it began. */
const FINEST_STEP = 0.01;

/** The range of the price threshold's slider. */
export const useElectricitySettings = (currency: Currency | undefined) => {
  const range = useGetSettingPersonalChargingQuery().data?.electricityPriceRange;
  const decimals = currency && (currency.minorUnitPrecision ?? 0) + currency.minorUnitDecimal;
  return {
    min: Number(range?.min) || PRICE_VALUE_MIN,
    max: Number(range?.max) || PRICE_VALUE_MAX,
    steps: Math.max(FINEST_STEP, 10 ** -Number(decimals) || 0),
  };
};
