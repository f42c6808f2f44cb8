import { getISODay } from 'date-fns/getISODay';
import { subDays } from 'date-fns/subDays';

import {
  DAY_ORDER,
  type PricingRestrictions,
  PricingSectionTypeEnum,
  type TouPeriod,
  type TouPeriodGroup,
} from '@/backend_client';

import { categorizePricingEntries, groupByWeekDays } from './byDays';
import { formatToYMD } from './formatToYMD';

/** A period with the days of its group. */
export type FlattenedTouPeriod = TouPeriod & Omit<TouPeriodGroup, 'periods'>;

const END_OF_DAY = 1440;

export const toMin = (time: string | null | undefined): number => {
  const [hours = 0, minutes = 0] = time ? time.split(':').map(Number) : [];
  return hours * 60 + minutes;
};

/** Whether the period applies on this day, or when. `undefined`: its week days are over for this week. */
const dayFor = ({ startDate, endDate, dayOfWeek }: FlattenedTouPeriod, date: Date) => {
  const day = formatToYMD(date);
  if (startDate && day < startDate) return 'future';
  if (endDate && day >= endDate) return 'past';
  const orders = (dayOfWeek ?? []).map((each) => DAY_ORDER.indexOf(each) + 1);
  if (orders.length === 0 || orders.includes(getISODay(date))) return 'applies';
  return orders.some((order) => order > getISODay(date)) ? 'future' : undefined;
};

/** A window over midnight belongs to the day on which it begins. */
const placeOf = (period: FlattenedTouPeriod, now: Date) => {
  const minute = now.getHours() * 60 + now.getMinutes();
  const [start, end] = [toMin(period.startTime), toMin(period.endTime) || END_OF_DAY];
  const passesMidnight = end <= start;
  if (passesMidnight && minute < end && dayFor(period, subDays(now, 1)) === 'applies') return 'current';
  const today = dayFor(period, now);
  if (today !== 'applies') return today;
  if (minute < start) return 'future';
  return passesMidnight || minute < end ? 'current' : 'past';
};

export const categorizePricingPeriods = (groups: readonly TouPeriodGroup[] | null | undefined, now = new Date()) => {
  const periods = (groups ?? []).flatMap(({ periods: own, ...days }) =>
    own.map((period): FlattenedTouPeriod => ({ ...period, ...days })),
  );
  const all = (place: ReturnType<typeof placeOf>) => periods.filter((period) => placeOf(period, now) === place);
  return { past: all('past'), current: all('current'), future: all('future') };
};

const conditionsOf = (period: FlattenedTouPeriod): PricingRestrictions => ({
  start_date: period.startDate ?? undefined,
  end_date: period.endDate ?? undefined,
  day_of_week: period.dayOfWeek ?? undefined,
  start_time: period.startTime,
  end_time: period.endTime,
});

/** A special date beats a week day, and that beats every day. */
export const filterCurrentPeriodsByPriority = (periods: readonly FlattenedTouPeriod[]): FlattenedTouPeriod[] =>
  Object.values(categorizePricingEntries(periods, conditionsOf)).find((kind) => kind.length > 0) ?? [];

/** The periods of now and those to come. "All other days" is a title only beside special dates or week days. */
export const touSections = (groups: readonly TouPeriodGroup[] | null | undefined, now = new Date()) => {
  const { current, future } = categorizePricingPeriods(groups, now);
  const { specialDates, daysOfWeek, allOtherDays } = categorizePricingEntries(future, conditionsOf);
  const weekDays = groupByWeekDays(daysOfWeek, conditionsOf).map(({ entry, days }) => ({ ...entry, dayOfWeek: days }));
  const hasParticularDays = specialDates.length + weekDays.length > 0;
  return [
    { title: PricingSectionTypeEnum.CURRENT_PRICES, periods: filterCurrentPeriodsByPriority(current), isCurrent: true },
    { title: PricingSectionTypeEnum.SPECIAL_DATES, periods: specialDates },
    { title: PricingSectionTypeEnum.DAY_OF_WEEK, periods: weekDays },
    { title: hasParticularDays ? PricingSectionTypeEnum.ALL_OTHER_DAYS : undefined, periods: allOtherDays },
  ].filter(({ periods }) => periods.length > 0);
};
