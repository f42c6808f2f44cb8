import { addDays } from 'date-fns/addDays';
import { addHours } from 'date-fns/addHours';
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { set } from 'date-fns/set';

import type { Tariff } from '@/backend_client';
import { toMin } from '@/features/tariffs/data/periods/touPeriods';

const DAY_MINUTES = 1440;

const onDayOf = (now: Date, minute: number): Date =>
  set(now, { hours: 0, minutes: minute, seconds: 0, milliseconds: 0 });
const minuteOf = (date: Date): number => date.getHours() * 60 + date.getMinutes();
const nextAt = (minute: number, now: Date): Date =>
  onDayOf(now, minute) < now ? onDayOf(addDays(now, 1), minute) : onDayOf(now, minute);

export const defaultChargeByTime = (tariff: Tariff, now = new Date()): Date =>
  tariff.defaultChargeByTime ? onDayOf(now, toMin(tariff.defaultChargeByTime)) : addHours(now, 1);

interface OffPeakWish {
  /** A date of which only the time of day counts. */
  chargeByTime: Date;
  /** In kWh; without it, the tariff's own proposal counts. */
  targetCharge?: number;
  /** In kW. */
  power: number;
}

/** How much can be charged by a time, and what that costs in the cheap hours and at once. */
export const offPeakPlan = (tariff: Tariff, { chargeByTime, power, ...wish }: OffPeakWish, now = new Date()) => {
  const { optimisedTariffStart: from, optimisedTariffEnd: to } = tariff;
  const [dayPrice, nightPrice] = [Number(tariff.priceForEnergyAtDay ?? 0), Number(tariff.priceForEnergyAtNight ?? 0)];
  const start = onDayOf(now, toMin(from));
  const by = nextAt(minuteOf(chargeByTime), now);
  const isAvailable = Boolean(from && to) && start <= by && by <= nextAt(toMin(to), now);

  const minutesLeft = (minuteOf(chargeByTime) - minuteOf(now) + DAY_MINUTES) % DAY_MINUTES || DAY_MINUTES;
  const maxKwh = Math.round((power * minutesLeft) / 60);
  const targetCharge = Math.min(maxKwh, wish.targetCharge ?? Number(tariff.defaultTopUpKwh ?? 0));

  const cheapHours = Math.round(Math.abs(differenceInMinutes(by, start)) / 6) / 10;
  const cheapKwh = isAvailable && dayPrice && nightPrice ? Math.min(targetCharge, power * cheapHours) : 0;
  return {
    isAvailable,
    /** False for an amount of 0, which an operator may propose: the car would be empty in the morning. */
    canStart: isAvailable && targetCharge > 0,
    maxKwh,
    targetCharge,
    boostPrice: targetCharge * dayPrice,
    optimizedPrice: cheapKwh * nightPrice + (targetCharge - cheapKwh) * dayPrice,
  };
};
