import { addMinutes } from 'date-fns/addMinutes';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';

import {
  backendClock,
  type Day,
  type GranularTouPricePeriods,
  type TouPricePeriod,
  type TouPricePeriods,
} from '@/backend_client';
import { getTimeAsString } from '@/shared/formatting/getTimeAsString';

import { formatToYMD } from '../periods/formatToYMD';

export interface PrognosisDay {
  day: Day;
  rows: { header: string; price: number; isCurrent: boolean }[];
  points: { time: Date; value: number }[];
}

type FormatTime = (time: string, granularity?: number) => string;
type DayOf = (day: Day) => PrognosisDay;

const MIDNIGHT = '00:00:00';
const SLOT_MINUTES = 60;

const isCurrentPricingPeriod = (start: Date, end: Date, now: Date): boolean => start <= now && now < end;

/** When the clocks go back, an hour comes twice: where the slot before ends tells which one is meant. */
const startOf = (day: Day, time: string, endBefore: Date | undefined): Date =>
  endBefore && formatToYMD(endBefore) === day && getTimeAsString(endBefore).startsWith(time)
    ? endBefore
    : parseISO(`${day}T${time}`);

const addSlots = (
  { granularity, periods }: GranularTouPricePeriods,
  dayOf: DayOf,
  formatTime: FormatTime,
  now: Date,
): void => {
  const minutes = Number(granularity) || SLOT_MINUTES;
  let end: Date | undefined;
  for (const { atDay, atTime, pricePerKwh } of periods) {
    const start = startOf(atDay, atTime, end);
    if (!atTime || !isValid(start)) continue;
    end = addMinutes(start, minutes);
    if (pricePerKwh === null || pricePerKwh === undefined) continue;
    const price = Number(pricePerKwh);
    const { rows, points } = dayOf(atDay);
    rows.push({
      header: `${formatTime(atTime)} - ${formatTime(atTime, minutes)}`,
      price,
      isCurrent: isCurrentPricingPeriod(start, end, now),
    });
    points.push({ time: points.length === 0 ? start : end, value: price });
  }
};

const addPeriods = (periods: readonly TouPricePeriod[], dayOf: DayOf, formatTime: FormatTime, now: Date): void => {
  for (const { startsAt, endsAt, pricePerKwh } of periods) {
    const [start, end] = [new Date(startsAt), new Date(endsAt)];
    if (!(start < end)) continue;
    const price = Number(pricePerKwh ?? 0);
    const lastSecond = new Date(end.getTime() - 1000);
    const [first, last] = [dayOf(formatToYMD(start)), dayOf(formatToYMD(lastSecond))];
    const [from, to] = [formatTime(getTimeAsString(start)), formatTime(getTimeAsString(end))];
    const row = { price, isCurrent: isCurrentPricingPeriod(start, end, now) };
    first.rows.push({ ...row, header: `${from} - ${formatToYMD(end) === first.day ? to : '00:00'}` });
    if (last !== first) last.rows.push({ ...row, header: `${formatTime(MIDNIGHT)} - ${to}` });
    first.points.push({ time: start, value: price });
    last.points.push({ time: lastSecond, value: price });
  }
};

/**
 * The prices to come, day by day. The backend answers with slots, whose times are those of the device's clock, or with
 * periods, which go by the backend's clock.
 */
export const energyPrognosis = (
  answer: TouPricePeriods | null | undefined,
  formatTime: FormatTime,
  now?: Date,
): PrognosisDay[] => {
  const days = new Map<Day, PrognosisDay>();
  const dayOf: DayOf = (day) => {
    const known = days.get(day) ?? { day, rows: [], points: [] };
    days.set(day, known);
    return known;
  };
  if (Array.isArray(answer)) addPeriods(answer, dayOf, formatTime, now ?? new Date(backendClock.now()));
  else if (answer) addSlots(answer, dayOf, formatTime, now ?? new Date());
  return [...days.values()];
};

/** The top and the middle of a price chart's scale. */
export const getMaxAndAveragePrice = (points: PrognosisDay['points']) => {
  const maxPrice = Math.max(0, ...points.map(({ value }) => value || 0));
  return { maxPrice, averagePrice: maxPrice / 2 };
};
