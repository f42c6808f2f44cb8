/*
 * Words the conditions of a price, first by kind and then joined. A source comes in one of three
 * shapes; `conditionsOf` reduces it to restrictions and price components. The restrictions get
 * their canonical names and lose their nulls before the formatters see them, while the components
 * only help to choose the name that stands in when there is no condition.
 */
import { parseISO } from 'date-fns/parseISO';
import { subDays } from 'date-fns/subDays';

import type { Translation } from '@/app/localisation/texts';
import {
  type PriceComponent,
  PriceComponentTypeEnum,
  type PricingElement,
  type PricingRestrictions,
  type TouPeriod,
  type TouPeriodGroup,
} from '@/backend_client';

import { formatToYMD } from '../periods/formatToYMD';
import {
  formatCurrentRestriction,
  formatDurationRestriction,
  formatEnergyRestriction,
  formatPowerRestriction,
  formatSocRestriction,
} from './boundFormatters';
import { formatDaysOfWeek } from './formatDaysOfWeek';
import { normalizeRestrictions } from './normalizeRestrictions';
import { formatDateRange, formatTimeRange } from './periodFormatters';
import { formatSpecialRestrictions, getDefaultPricingLabels } from './pricingLabels';
import { DAY } from './validateDate';

/** A period with the days of its group, as they are listed. */
type DatedPeriod = Partial<TouPeriod & Omit<TouPeriodGroup, 'periods'>> &
  Pick<PricingRestrictions, 'min_duration' | 'max_duration'>;

export type RestrictionSource = DatedPeriod | PricingElement | PricingRestrictions;

/** One text for each kind of condition; empty where the price has none of that kind. */
export interface RestrictionLabels {
  date: string;
  dayOfWeek: string;
  time: string;
  duration: string;
  energy: string;
  current: string;
  power: string;
  soc: string;
  /**
   * Whether a reservation is needed, or how long the other conditions must hold; without a source,
   * the name of the price.
   */
  other: string;
  /** All conditions in one line; if there are none, the name of the price. */
  combined: string;
}

const PERIOD_MEMBERS = ['startTime', 'endTime', 'startDate', 'endDate'];

/**
 * One of these names is enough, even with an undefined value, since `in` looks at the keys: `{
 * startTime: undefined }` is a period.
 */
const isPeriod = (source: RestrictionSource): source is DatedPeriod => PERIOD_MEMBERS.some((name) => name in source);

interface Conditions {
  /**
   * May still use alias names and hold nulls.
   */
  restrictions: object;
  components?: readonly PriceComponent[];
}

const conditionsOf = (source: RestrictionSource): Conditions => {
  if (isPeriod(source)) {
    const { startTime, endTime, startDate, endDate, dayOfWeek, min_duration, max_duration } = source;
    // The names `timeFrom` and `timeTo` are aliases that `normalizeRestrictions` later turns into
    // `start_time` and `end_time`. Members that the period lacks become undefined, which the
    // formatters take as no condition.
    const restrictions = {
      startDate,
      endDate,
      dayOfWeek,
      timeFrom: startTime,
      timeTo: endTime,
      min_duration,
      max_duration,
    };
    return { restrictions, components: source.priceComponents };
  }
  // An empty object passes this test, so an element with `restrictions: {}` still hands on its
  // components and can be named a connection fee.
  if ('restrictions' in source && source.restrictions)
    return { restrictions: source.restrictions, components: source.priceComponents };
  return { restrictions: source };
};

/**
 * The bound formatters take only undefined as absent, so a null left in would be worded as a
 * bound.
 */
const withoutNulls = (restrictions: PricingRestrictions): PricingRestrictions =>
  Object.fromEntries(Object.entries(restrictions).filter(([, value]) => value !== null));

export interface Wording {
  translation: Translation;
  /**
   * Gets the text of a day or moment, not a `Date`.
   */
  formatDate: (date: string) => string;
  formatNumber: (value: number, digits?: number) => string;
}

/** The last day on which the price applies: the backend's `end_date` is the day after it. */
const lastDayOf = ({ start_date: start, end_date: end }: PricingRestrictions): string | undefined =>
  end && DAY.test(end) && (!start || start < end) ? formatToYMD(subDays(parseISO(end), 1)) : end;

/** When a price applies, in words: of a period, of a pricing element, or of restrictions alone. */
export const getRestrictionLabels = (
  source: RestrictionSource | null | undefined,
  { translation, formatDate, formatNumber }: Wording,
  priceType?: PriceComponentTypeEnum,
): RestrictionLabels => {
  const { t } = translation;
  const { restrictions, components }: Conditions = source ? conditionsOf(source) : { restrictions: {} };
  // From here on the canonical names count, whatever the shape of the source. The end of a period
  // is now `end_date` too, so `lastDayOf` moves it back: 2026-12-31 to 2027-01-02 is shown as
  // 2026-12-31 to 2027-01-01.
  const when = withoutNulls(normalizeRestrictions(restrictions));
  // Bounds are formatted before they are compared, so two that are written alike read as one
  // value. Durations skip this step, because their formatter calculates with the seconds.
  const written = (bound: number | undefined) => (bound === undefined ? undefined : formatNumber(bound));
  // The order of these members is the order of the texts in `combined`.
  const labels = {
    date: formatDateRange(when.start_date, lastDayOf(when), formatDate, t),
    dayOfWeek: formatDaysOfWeek(when.day_of_week, translation),
    time: formatTimeRange(when.start_time, when.end_time, t),
    duration: formatDurationRestriction(when.min_duration, when.max_duration, t),
    energy: formatEnergyRestriction(written(when.min_kwh), written(when.max_kwh), undefined, t),
    current: formatCurrentRestriction(written(when.min_current), written(when.max_current), undefined, t),
    power: formatPowerRestriction(written(when.min_power), written(when.max_power), undefined, t),
    soc: formatSocRestriction(written(when.min_soc), written(when.max_soc), t),
    other: formatSpecialRestrictions(when.reservation, when.min_restrictions_duration, undefined, t),
  };
  const { CONNECTION_FEE, STANDARD_RATE } = getDefaultPricingLabels(t);
  // The caller's `priceType` goes before the type of the first component; with neither, the price
  // is named as a standard rate.
  const isFlat = (priceType ?? components?.[0]?.type) === PriceComponentTypeEnum.FLAT;
  // Goes into `other` only when there is no source at all, but into `combined` whenever all labels
  // are empty.
  const name = isFlat ? CONNECTION_FEE : STANDARD_RATE;
  return {
    ...labels,
    ...(!source && { other: name }),
    combined: Object.values(labels).filter(Boolean).join(', ') || name,
  };
};
