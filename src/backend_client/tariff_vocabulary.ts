/*
 * Holds the field names, restriction names, label texts and day order with which tariffs are read
 * and shown. The first part lists the fields that belong to each price type, the second the
 * vocabulary of pricing built from elements and periods. Two tables link the spellings of a
 * restriction: one leads from received names to canonical ones, the other from canonical names to
 * camelCase field names. The day helpers at the end depend on the order of `DAY_ORDER`.
 */
import { enumeration, type TextOf } from './enumeration';
import { DayOfWeekEnum } from './enumerations';

// The fields of a tariff that belong to one price type, by the names that the backend gives them.

export const FlatRateTariffEnum = enumeration('priceForSession');
/**
 * Type and constant may share a name, as TypeScript keeps types and values apart; one import
 * brings both.
 */
export type FlatRateTariffEnum = TextOf<typeof FlatRateTariffEnum>;

/**
 * Names recur across these lists: `minPrice` and `connectionFee` stand in several of them. A
 * field's presence alone therefore doesn't tell the price type.
 */
export const DurationEnergyEnum = enumeration(
  'priceForEnergy',
  'priceForDuration',
  'pricingPeriodInMinutes',
  'durationFeeGracePeriod',
  'priceForIdle',
  'connectionFee',
  'minPrice',
  'idleFeeGracePeriodMinutes',
);
export type DurationEnergyEnum = TextOf<typeof DurationEnergyEnum>;

/**
 * Energy, duration and idle prices come in pairs here, one for the day and one for the night, and
 * the two start fields mark where each part begins. The period, the grace periods, the connection
 * fee and the minimum price are not split.
 */
export const DurationEnergyTimeOfDayTariffEnum = enumeration(
  'priceForEnergyAtDay',
  'priceForEnergyAtNight',
  'priceForDurationAtDay',
  'priceForDurationAtNight',
  'pricingPeriodInMinutes',
  'durationFeeGracePeriod',
  'priceForIdleAtNight',
  'priceForIdleAtDay',
  'connectionFee',
  'minPrice',
  'idleFeeGracePeriodMinutes',
  'dayTariffStart',
  'nightTariffStart',
);
export type DurationEnergyTimeOfDayTariffEnum = TextOf<typeof DurationEnergyTimeOfDayTariffEnum>;

export const PowerLevelsTariffEnum = enumeration('minPrice', 'powerLevels');
export type PowerLevelsTariffEnum = TextOf<typeof PowerLevelsTariffEnum>;

export const PeakPowerLevelsTariffEnum = enumeration(
  'connectionFee',
  'minPrice',
  'regularUseMinutes',
  'idleFeeGracePeriodMinutes',
  'powerLevels',
);
export type PeakPowerLevelsTariffEnum = TextOf<typeof PeakPowerLevelsTariffEnum>;

/**
 * Has the day and night starts, but a single `priceForEnergy` and `priceForIdle` in place of the
 * pairs in `DurationEnergyTimeOfDayTariffEnum`.
 */
export const EnergyTimeOfUseTariffEnum = enumeration(
  'priceForEnergy',
  'connectionFee',
  'minPrice',
  'idleFeeGracePeriodMinutes',
  'priceForIdle',
  'dayTariffStart',
  'nightTariffStart',
);
export type EnergyTimeOfUseTariffEnum = TextOf<typeof EnergyTimeOfUseTariffEnum>;

/**
 * The idle, duration and energy fees have names of their own here: code that looks for
 * `priceForIdle` or `priceForEnergy` finds neither in this list.
 */
export const StandardTariffEnum = enumeration(
  'pricingPeriodInMinutes',
  'connectionFee',
  'minPrice',
  'standardTariffIdleFee',
  'standardTariffDurationFee',
  'standardTariffFeePerKwh',
  'standardTariffDurationLastUnit',
);
export type StandardTariffEnum = TextOf<typeof StandardTariffEnum>;

export const StandardTimeOfDayTariffEnum = enumeration('minPrice', 'idleFeeGracePeriodMinutes', 'pricePeriods');
export type StandardTimeOfDayTariffEnum = TextOf<typeof StandardTimeOfDayTariffEnum>;

/**
 * The spelling is mixed, `priceForEnergyWhenOptimized` beside `optimisedLabel`. These texts must
 * match the backend's names, so evening them out would break the lookup of the field.
 */
export const OptimizedDynamicTariffEnum = enumeration(
  'connectionFee',
  'minPrice',
  'durationFeeFrom',
  'durationFeeTo',
  'priceForEnergy',
  'priceForEnergyAtDay',
  'defaultTopUpKwh',
  'priceForEnergyWhenOptimized',
  'optimisedLabel',
  'priceForDuration',
  'pricingPeriodInMinutes',
  'durationFeeGracePeriod',
);
export type OptimizedDynamicTariffEnum = TextOf<typeof OptimizedDynamicTariffEnum>;

/**
 * The window is given by `optimisedTariffStart` and `optimisedTariffEnd`, not by the day and night
 * starts of the time-of-day tariffs.
 */
export const OptimizedDynamicOffPeakTariffEnum = enumeration(
  'priceForEnergyAtDay',
  'priceForEnergyAtNight',
  'connectionFee',
  'minPrice',
  'optimisedTariffStart',
  'optimisedTariffEnd',
  'defaultChargeByTime',
  'defaultTopUpKwh',
  'optimisedLabel',
  'offPeakHoursLabel',
  'peakHoursLabel',
  'referenceRange',
);
export type OptimizedDynamicOffPeakTariffEnum = TextOf<typeof OptimizedDynamicOffPeakTariffEnum>;

export const AgileStreetsTariffEnum = enumeration('priceForEnergy', 'priceForEnergyWhenOptimized');
export type AgileStreetsTariffEnum = TextOf<typeof AgileStreetsTariffEnum>;

/** The fields that every tariff has, whatever its price type. */
export const TariffEnum = enumeration(
  'id',
  'currencyCode',
  'description',
  'additionalInformation',
  'learnMoreUrl',
  'isAdHoc',
  'priceType',
  'currencyId',
  'operatorCountry',
  'pricingBasedTouPeriods',
  'pricingElements',
  'preAuthorizeAmount',
  'adHocPreAuthorizeAmount',
  'arePricesTaxInclusive',
);
export type TariffEnum = TextOf<typeof TariffEnum>;

// Pricing built from elements and periods

/** Member names equal the texts, underscore included. */
export const PriceComponentTypeEnum = Object.freeze({
  ENERGY: 'ENERGY',
  TIME: 'TIME',
  FLAT: 'FLAT',
  IDLE: 'IDLE',
  FLAT_TOU: 'FLAT_TOU',
} as const);
export type PriceComponentTypeEnum = TextOf<typeof PriceComponentTypeEnum>;

/**
 * `step_size` keeps its underscore among camelCase names, as the texts serve as field names and
 * have to match exactly.
 */
export const RoamingPricingEnum = enumeration(
  'type',
  'price',
  'step_size',
  'startTime',
  'endTime',
  'startDate',
  'endDate',
  'dayOfWeek',
  'priceComponents',
  'restrictions',
  'periods',
);
export type RoamingPricingEnum = TextOf<typeof RoamingPricingEnum>;

/** Canonical names of what a pricing element may be restricted by. */
export const PricingRestrictionEnum = enumeration(
  'start_time',
  'end_time',
  'start_date',
  'end_date',
  'day_of_week',
  'min_duration',
  'max_duration',
  'min_duration_sec',
  'max_duration_sec',
  'min_kwh',
  'max_kwh',
  'min_current',
  'max_current',
  'min_power',
  'max_power',
  'min_power_kw',
  'max_power_kw',
  'min_soc',
  'max_soc',
  'vehicle_requesting_power',
  'reservation',
  'min_restrictions_duration',
);
/**
 * Types the values of `ALIAS_TO_CANONICAL` and the keys of `CANONICAL_FIELDS`, so a canonical name
 * that is misspelt in either table fails to compile.
 */
export type PricingRestrictionEnum = TextOf<typeof PricingRestrictionEnum>;

/** Titles of the sections of a time-of-use price list, as text keys. */
export const PricingSectionTypeEnum = Object.freeze({
  CURRENT_PRICES: 'session:start.generic-tou-pricing.current-prices',
  SPECIAL_DATES: 'session:start.generic-tou-pricing.special-dates',
  DAY_OF_WEEK: 'session:start.generic-tou-pricing.day-of-week',
  ALL_OTHER_DAYS: 'session:start.generic-tou-pricing.all-other-days',
} as const);
/**
 * Member names and texts differ here, so the object is written out; `enumeration` is given texts
 * alone.
 */
export type PricingSectionTypeEnum = TextOf<typeof PricingSectionTypeEnum>;

/** Restriction names as they may arrive, with their canonical names. */
export const ALIAS_TO_CANONICAL: Readonly<Record<string, PricingRestrictionEnum>> = {
  startDate: 'start_date',
  endDate: 'end_date',
  timeFrom: 'start_time',
  timeTo: 'end_time',
  dayOfWeek: 'day_of_week',
  minDuration: 'min_duration',
  maxDuration: 'max_duration',
  minEnergy: 'min_kwh',
  maxEnergy: 'max_kwh',
  minKwh: 'min_kwh',
  maxKwh: 'max_kwh',
  min_energy: 'min_kwh',
  max_energy: 'max_kwh',
  minCurrent: 'min_current',
  maxCurrent: 'max_current',
  minPower: 'min_power',
  maxPower: 'max_power',
  minSoc: 'min_soc',
  maxSoc: 'max_soc',
  minRestrictionsDuration: 'min_restrictions_duration',
};

/**
 * Not an exact inverse of `ALIAS_TO_CANONICAL`. `minEnergy`, `min_energy` and `minKwh` all become
 * `min_kwh`, which leads back to `minKwh` only; `timeFrom` becomes `start_time` and then
 * `startTime`. Restrictions such as `reservation` and `min_duration_sec` have no entry, so a
 * lookup may give undefined.
 */
export const CANONICAL_FIELDS: Readonly<Partial<Record<PricingRestrictionEnum, string>>> = {
  start_time: 'startTime',
  end_time: 'endTime',
  start_date: 'startDate',
  end_date: 'endDate',
  day_of_week: 'dayOfWeek',
  min_duration: 'minDuration',
  max_duration: 'maxDuration',
  min_kwh: 'minKwh',
  max_kwh: 'maxKwh',
  min_current: 'minCurrent',
  max_current: 'maxCurrent',
  min_power: 'minPower',
  max_power: 'maxPower',
  min_soc: 'minSoc',
  max_soc: 'maxSoc',
  min_restrictions_duration: 'minRestrictionsDuration',
};

/** Monday is 1, Sunday 7. */
export const DAY_ORDER_MAP: Readonly<Record<string, number>> = {
  MONDAY: 1,
  TUESDAY: 2,
  WEDNESDAY: 3,
  THURSDAY: 4,
  FRIDAY: 5,
  SATURDAY: 6,
  SUNDAY: 7,
};

/**
 * Takes its order from the way `DayOfWeekEnum` lists its members. `areConsecutiveDays` counts
 * positions in it, and `DAY_ORDER_MAP` is written out separately, so a change of order in one
 * place has to be made in the other too.
 */
export const DAY_ORDER: readonly DayOfWeekEnum[] = Object.values(DayOfWeekEnum);

/**
 * `FLAT_TOU` has no place in this order, so `indexOf` gives -1 for it.
 */
export const PRICE_COMPONENT_DISPLAY_ORDER: readonly PriceComponentTypeEnum[] = ['FLAT', 'TIME', 'IDLE', 'ENERGY'];

/** English label texts for where no translated text is at hand. */
export const DEFAULT_LABELS = Object.freeze({
  STANDARD_RATE: 'Standard Rate',
  CONNECTION_FEE: 'Connection Fee',
  RESERVATION: 'Applicable during reservation time',
  RESERVATION_EXPIRES: 'Applicable outside of the reservation time',
});

/** A pricing element with one of these restrictions, named as received, describes a grace period. */
export const GRACE_PERIOD_RESTRICTION_FIELDS: readonly string[] = [
  'max_duration',
  'min_duration',
  'min_energy',
  'max_energy',
  'min_kwh',
  'max_kwh',
];

/** "MONDAY" → "MON". */
export const abbreviateDay = (day: string): string => day.slice(0, 3);

/** Whether the second day follows the first within one week: Sunday and Monday do not. */
export const areConsecutiveDays = (first: string, second: string): boolean => {
  // Widened to plain strings, because `includes` and `indexOf` on the narrower array type wouldn't
  // accept an arbitrary string.
  const days: readonly string[] = DAY_ORDER;
  // The check of `first` matters: an unknown text has index -1, and -1 + 1 = 0 would make the
  // first day of the week its successor. An unknown `second` gives -1, which no index plus one can
  // equal.
  return days.includes(first) && days.indexOf(second) === days.indexOf(first) + 1;
};
