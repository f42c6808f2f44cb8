import type { DayOfWeekEnum, PriceTypeEnum } from '../enumerations';
import type { PriceComponentTypeEnum } from '../tariff_vocabulary';
import type {
  Address,
  Amount,
  CountryCode,
  CurrencyId,
  DateTime,
  Day,
  Html,
  LooseNumber,
  TariffId,
  TimeOfDay,
} from './forms';

export interface Tariff {
  id: TariffId;
  priceType: PriceTypeEnum;
  currencyCode: string; // "EUR"; finds the `Currency`
  currencyId: CurrencyId;
  operatorCountry: CountryCode;
  arePricesTaxInclusive?: boolean;
  isAdHoc: boolean; // guests may start
  description?: Html | null;
  additionalInformation?: Html | null;
  learnMoreUrl?: Address | null;
  preAuthorizeAmount?: Amount | null;
  adHocPreAuthorizeAmount?: Amount | null;

  // by price type: the lists in tariff_vocabulary.ts name the fields of each
  connectionFee?: Amount | null;
  minPrice?: Amount | null;
  priceForSession?: Amount | null;
  priceForEnergy?: LooseNumber | null; // per kWh; major unit
  priceForEnergyAtDay?: Amount | null;
  priceForEnergyAtNight?: Amount | null;
  priceForEnergyWhenOptimized?: Amount | null;
  priceForDuration?: Amount | null; // per `pricingPeriodInMinutes`
  priceForDurationAtDay?: Amount | null;
  priceForDurationAtNight?: Amount | null;
  pricingPeriodInMinutes?: number | null;
  durationFeeGracePeriod?: number | null; // minutes
  durationFeeFrom?: TimeOfDay | null;
  durationFeeTo?: TimeOfDay | null;
  priceForIdle?: Amount | null; // per minute
  priceForIdleAtDay?: Amount | null;
  priceForIdleAtNight?: Amount | null;
  idleFeeGracePeriodMinutes?: number | null;
  dayTariffStart?: TimeOfDay | null;
  nightTariffStart?: TimeOfDay | null;
  powerLevels?: PowerLevel[]; // lowest first, at least two
  regularUseMinutes?: number | null; // before the excess price
  standardTariffFeePerKwh?: Amount | null;
  standardTariffIdleFee?: Amount | null; // per `pricingPeriodInMinutes`
  standardTariffDurationFee?: Amount | null;
  standardTariffDurationLastUnit?: number | null; // number of periods the duration fee is charged for
  pricePeriods?: unknown[]; // handed on, not read; prices come from the price-period requests
  optimisedTariffStart?: TimeOfDay | null; // off-peak window
  optimisedTariffEnd?: TimeOfDay | null;
  defaultChargeByTime?: TimeOfDay | null;
  defaultTopUpKwh?: number | null;
  referenceRange?: number | null; // km per kWh
  optimisedLabel?: string | null; // the operator's name for optimised charging: "ECO"
  peakHoursLabel?: string | null;
  offPeakHoursLabel?: string | null;
  pricingBasedTouPeriods?: TouPeriodGroup[];
  pricingElements?: Record<string, PricingElement[]>; // key: a `PriceComponentTypeEnum` value, any letter case
}

export interface PowerLevel {
  max_power_kw: LooseNumber;
  average_power_kw: LooseNumber;
  price_per_minute: Amount;
  excess_use_price_per_minute?: Amount; // peak power levels only
}

export interface TouPeriodGroup {
  startDate?: Day | null; // first day
  endDate?: Day | null; // first day after the last
  dayOfWeek?: DayOfWeekEnum[] | null; // missing or []: every day
  periods: TouPeriod[];
}

export interface TouPeriod {
  startTime: TimeOfDay;
  endTime: TimeOfDay; // excluded; "00:00": end of the day
  priceComponents: PriceComponent[];
}

export interface PriceComponent {
  type: PriceComponentTypeEnum;
  price: Amount; // ENERGY per kWh, TIME and IDLE per hour, FLAT and FLAT_TOU per session
  step_size?: number;
  gracePeriodInSeconds?: number;
}

export interface PricingElement {
  priceComponents?: PriceComponent[]; // only the first is shown
  restrictions?: PricingRestrictions | null;
}

export interface PricingRestrictions {
  start_time?: TimeOfDay;
  end_time?: TimeOfDay;
  start_date?: Day;
  end_date?: Day;
  day_of_week?: DayOfWeekEnum[];
  min_duration?: number;
  max_duration?: number; // seconds; a free element with `max_duration` is a grace period
  min_energy?: number;
  max_energy?: number; // kWh; a free element with `min_energy` is an energy grace
  min_kwh?: number;
  max_kwh?: number; // kWh; same bounds, but never read as grace
  min_current?: number;
  max_current?: number; // A
  min_power?: number;
  max_power?: number; // kW
  min_soc?: number;
  max_soc?: number; // %
  reservation?: boolean | 'RESERVATION' | 'RESERVATION_EXPIRES'; // true: during, false: outside a reservation
  min_restrictions_duration?: number; // seconds all other restrictions must hold
}

/** Energy prices of an EVSE with price type "energy tou": one of two forms. */
export type TouPricePeriods = TouPricePeriod[] | GranularTouPricePeriods;

export interface TouPricePeriod {
  startsAt: DateTime;
  endsAt: DateTime; // excluded
  pricePerKwh: Amount;
}

export interface GranularTouPricePeriods {
  granularity?: number; // minutes, 60 when missing
  periods: { atDay: Day; atTime: TimeOfDay; pricePerKwh: Amount }[];
}

/** One period of one day of a "standard_tod" tariff. */
export interface TariffPricePeriod {
  startTime: TimeOfDay;
  endTime: TimeOfDay;
  connectionFee?: Amount;
  energyPerKwh?: Amount;
  duration?: { billableUnit: number; fee: Amount }; // billableUnit: minutes
  idle?: { billableUnit: number; fee: Amount };
}

/** Off-peak is what costs less than the tariff's `thresholdPriceForEnergy`. */
export interface OptimisedPricePeriods {
  pricePeriods: { start: TimeOfDay; end: TimeOfDay; price: LooseNumber }[];
}

export interface OffPeakSettings {
  maxPower: number; // kW (not W)
}
