import type { OptimisedPricePeriods, TimeOfDay } from '@/backend_client';

type PricePeriods = OptimisedPricePeriods['pricePeriods'];

interface Period {
  start: TimeOfDay;
  end: TimeOfDay;
}

// Times by the number of their parts.
const HOURS_ONLY = 1;
const HOURS_AND_MINUTES = 2;
const FULL_TIME = 3;

/** Completes a time of day to hours, minutes and seconds. */
export const convertTime = (time: string | null | undefined): string => {
  if (!time) return '00:00:00';
  const parts = time.split(':');
  if (parts.length === HOURS_ONLY) return `${time}:00:00`;
  if (parts.length === HOURS_AND_MINUTES) return `${time}:00`;
  if (parts.length === FULL_TIME) return time;
  return parts
    .slice(0, FULL_TIME)
    .map((part) => part || '00')
    .join(':');
};

export const formatTimePeriod = ({
  start,
  end,
  formatTime,
}: Partial<Period> & { formatTime: (time: string) => string }): string =>
  start && end ? `${formatTime(convertTime(start))} - ${formatTime(convertTime(end))}` : '';

const cheapOf = (periods: PricePeriods, thresholdPrice: number) =>
  periods.filter(({ start, end, price }) => start && end && !(Number(price) >= thresholdPrice));

/** The cheap hours. Periods that touch are joined, over midnight too. */
export const calculateCombinedPricingPeriods = (periods: PricePeriods, thresholdPrice: number): Period[] => {
  const joined: Period[] = [];
  for (const { start, end } of cheapOf(periods, thresholdPrice)) {
    const before = joined.at(-1);
    if (before?.end === start) before.end = end;
    else joined.push({ start, end });
  }
  const [first, ...others] = joined;
  const last = others.at(-1);
  if (!first || last?.end !== first.start) return joined;
  last.end = first.end;
  return others;
};

const minuteOf = (time: string): number => {
  const [, hours, minutes] = /^(\d{1,2}):(\d{2})$/.exec(time) ?? [];
  return Number(hours) * 60 + Number(minutes);
};

export const isOffPeakPeriod = (
  periods: PricePeriods | undefined,
  thresholdPrice: number,
  currentTime = new Date(),
): boolean => {
  const now = currentTime.getHours() * 60 + currentTime.getMinutes();
  return cheapOf(periods ?? [], thresholdPrice).some((period) => {
    const [start, end] = [minuteOf(period.start), minuteOf(period.end)];
    if (Number.isNaN(start + end)) return false;
    return end > start ? start <= now && now < end : now >= start || now < end;
  });
};
