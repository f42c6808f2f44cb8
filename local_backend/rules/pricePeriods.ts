import type { Amount, Day, GranularTouPricePeriods, Tariff, TariffPricePeriod, TouPricePeriod } from '@/backend_client';
import { isBetween, type LocalTime } from './localTime';
import { toCents } from './toCents';

const HOUR = 3_600_000;

/** Power is cheap at noon and at night, dear in the morning and the evening. */
const SHARE_OF_BASE_PRICE = [
  0.72, 0.7, 0.68, 0.68, 0.7, 0.8, 1, 1.15, 1.2, 1.05, 0.95, 0.85, 0.8, 0.8, 0.85, 0.95, 1.1, 1.25, 1.35, 1.3, 1.15, 1,
  0.85, 0.78,
];

export const touPrice = (basePrice: Amount, hour: number): Amount =>
  toCents(basePrice * (SHARE_OF_BASE_PRICE[hour] ?? 1));

/** The tariff as a driver sees it: where prices change by the hour, with the current one. */
export const tariffAt = (tariff: Tariff, { time }: LocalTime): Tariff =>
  tariff.priceType === 'energy tou'
    ? { ...tariff, priceForEnergy: touPrice(Number(tariff.priceForEnergy ?? 0), Number(time.slice(0, 2))) }
    : tariff;

/** Prices from the current hour on, for a day and a half. */
export const touPricePeriods = (
  basePrice: Amount,
  now: number,
  hourAt: (moment: number) => number,
): TouPricePeriod[] => {
  const start = Math.floor(now / HOUR) * HOUR;
  return Array.from({ length: 36 }, (_, index) => {
    const startsAt = start + index * HOUR;
    return {
      startsAt: new Date(startsAt).toISOString(),
      endsAt: new Date(startsAt + HOUR).toISOString(),
      pricePerKwh: touPrice(basePrice, hourAt(startsAt)),
    };
  });
};

/** The same prices in another form that some backends send: as slots by the charger's clock. */
export const touPriceSlots = (
  basePrice: Amount,
  now: number,
  granularity: number,
  timeAt: (moment: number) => LocalTime,
): GranularTouPricePeriods => {
  const start = Math.floor(now / HOUR) * HOUR;
  const periods = Array.from({ length: (36 * 60) / granularity }, (_, index) => {
    const { day, time } = timeAt(start + index * granularity * 60_000);
    return { atDay: day, atTime: time, pricePerKwh: touPrice(basePrice, Number(time.slice(0, 2))) };
  });
  return { granularity, periods };
};

const perQuarter = (fee: Amount) => ({ billableUnit: 15, fee });
const WEEKDAY: TariffPricePeriod[] = [
  { startTime: '00:00', endTime: '06:00', energyPerKwh: 0.36 },
  {
    startTime: '06:00',
    endTime: '18:00',
    connectionFee: 0.3,
    energyPerKwh: 0.5,
    duration: perQuarter(0.1),
    idle: perQuarter(0.5),
  },
  { startTime: '18:00', endTime: '00:00', connectionFee: 0.3, energyPerKwh: 0.44, idle: perQuarter(0.25) },
];
const WEEKEND: TariffPricePeriod[] = [{ startTime: '00:00', endTime: '00:00', energyPerKwh: 0.39 }];

const isWeekend = (day: Day): boolean => [0, 6].includes(new Date(`${day}T00:00:00Z`).getUTCDay());

/** Prices of a "standard_tod" tariff on one day. */
export const standardPeriods = (day: Day): TariffPricePeriod[] => (isWeekend(day) ? WEEKEND : WEEKDAY);

export const standardPeriod = ({ day, time }: LocalTime): Partial<TariffPricePeriod> =>
  standardPeriods(day).find(({ startTime, endTime }) => isBetween(time, startTime, endTime)) ?? {};
