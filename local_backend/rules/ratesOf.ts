import type { PriceComponent, Tariff } from '@/backend_client';
import { dayBefore, isBetween, type LocalTime } from './localTime';
import { standardPeriod, touPrice } from './pricePeriods';

/** What a moment of a session costs. */
export interface Rates {
  perKwh: number;
  perMinute: number;
  perIdleMinute: number;
  /** For how many minutes at a time idling is priced; one when missing. */
  idlePeriodMinutes?: number;
}

export interface Moment {
  local: LocalTime;
  /** kW that the car draws. */
  power: number;
  /** Minutes since the car was plugged in. */
  minutes: number;
  /** The car charges when the operator finds it best, not at once. */
  isOptimised: boolean;
}

const NOTHING: Rates = { perKwh: 0, perMinute: 0, perIdleMinute: 0 };
const orNothing = (price: unknown): number => Number(price ?? 0);

const ofComponents = (components: PriceComponent[], minutes: number): Rates => {
  const priceOf = (type: PriceComponent['type']) => {
    const { price = 0, gracePeriodInSeconds = 0 } = components.find((each) => each.type === type) ?? {};
    return gracePeriodInSeconds > 0 && minutes * 60 <= gracePeriodInSeconds ? 0 : price;
  };
  return { perKwh: priceOf('ENERGY'), perMinute: priceOf('TIME') / 60, perIdleMinute: priceOf('IDLE') / 60 };
};

const isInForce = ({ startDate, endDate }: { startDate?: string | null; endDate?: string | null }, day: string) =>
  (!startDate || startDate <= day) && (!endDate || day < endDate);

/** Prices for a special date come first, then those for the day of the week, then those for every day. */
const componentsAt = ({ pricingBasedTouPeriods }: Tariff, local: LocalTime): PriceComponent[] => {
  const inForce = (pricingBasedTouPeriods ?? []).flatMap((group) =>
    group.periods
      .filter(({ startTime, endTime }) => {
        // A window over midnight belongs to the day on which it begins.
        const { day, weekday } = endTime <= startTime && local.time < endTime ? dayBefore(local) : local;
        const isItsDay = isInForce(group, day) && (!group.dayOfWeek?.length || group.dayOfWeek.includes(weekday));
        return isItsDay && isBetween(local.time, startTime, endTime);
      })
      .map(({ priceComponents }) => ({ ...group, priceComponents })),
  );
  const period =
    inForce.find(({ startDate, endDate }) => startDate || endDate) ??
    inForce.find(({ dayOfWeek }) => dayOfWeek?.length) ??
    inForce[0];
  return period?.priceComponents ?? [];
};

/** What a moment costs, without the prices per session (connection fee, flat rate, minimum): see `sessionFee`. */
export const ratesOf = (tariff: Tariff, { local, power, minutes, isOptimised }: Moment): Rates => {
  const perMinuteAfterGrace = (price: unknown) =>
    minutes > (tariff.durationFeeGracePeriod ?? 0) ? orNothing(price) / (tariff.pricingPeriodInMinutes || 1) : 0;
  const isDay = isBetween(local.time, tariff.dayTariffStart ?? '00:00', tariff.nightTariffStart ?? '00:00');

  switch (tariff.priceType) {
    case 'duration+energy':
      return {
        perKwh: orNothing(tariff.priceForEnergy),
        perMinute: perMinuteAfterGrace(tariff.priceForDuration),
        perIdleMinute: orNothing(isDay ? tariff.priceForIdle : tariff.priceForIdleAtNight),
      };
    case 'duration+energy time of day':
      return {
        perKwh: orNothing(isDay ? tariff.priceForEnergyAtDay : tariff.priceForEnergyAtNight),
        perMinute: perMinuteAfterGrace(isDay ? tariff.priceForDurationAtDay : tariff.priceForDurationAtNight),
        perIdleMinute: orNothing(isDay ? tariff.priceForIdleAtDay : tariff.priceForIdleAtNight),
      };
    case 'power levels':
    case 'peak power levels': {
      const levels = tariff.powerLevels ?? [];
      const level = levels.find((each) => power <= Number(each.max_power_kw)) ?? levels.at(-1);
      const isExcess = tariff.priceType === 'peak power levels' && minutes > (tariff.regularUseMinutes ?? Infinity);
      const perMinute = isExcess ? level?.excess_use_price_per_minute : level?.price_per_minute;
      return { ...NOTHING, perMinute: orNothing(perMinute) };
    }
    case 'energy tou':
      return {
        ...NOTHING,
        perKwh: touPrice(orNothing(tariff.priceForEnergy), Number(local.time.slice(0, 2))),
        perIdleMinute: isDay ? orNothing(tariff.priceForIdle) : 0,
      };
    case 'standard': {
      const periodMinutes = tariff.pricingPeriodInMinutes || 1;
      const isCapped = minutes > (tariff.standardTariffDurationLastUnit ?? Infinity) * periodMinutes;
      return {
        perKwh: orNothing(tariff.standardTariffFeePerKwh),
        perMinute: isCapped ? 0 : orNothing(tariff.standardTariffDurationFee) / periodMinutes,
        perIdleMinute: orNothing(tariff.standardTariffIdleFee) / periodMinutes,
        idlePeriodMinutes: periodMinutes,
      };
    }
    case 'standard_tod': {
      const { energyPerKwh, duration, idle } = standardPeriod(local);
      return {
        perKwh: orNothing(energyPerKwh),
        perMinute: duration ? duration.fee / duration.billableUnit : 0,
        perIdleMinute: idle ? idle.fee / idle.billableUnit : 0,
        idlePeriodMinutes: idle?.billableUnit,
      };
    }
    case 'optimised': {
      const isOffPeak = isBetween(local.time, tariff.optimisedTariffStart ?? '', tariff.optimisedTariffEnd ?? '');
      return { ...NOTHING, perKwh: orNothing(isOffPeak ? tariff.priceForEnergyAtNight : tariff.priceForEnergyAtDay) };
    }
    case 'agile streets':
    case 'optimised dynamic pricing': {
      const hasDurationFee = isBetween(local.time, tariff.durationFeeFrom ?? '00:00', tariff.durationFeeTo ?? '00:00');
      return {
        ...NOTHING,
        perKwh: orNothing(isOptimised ? tariff.priceForEnergyWhenOptimized : tariff.priceForEnergy),
        perMinute: hasDurationFee ? perMinuteAfterGrace(tariff.priceForDuration) : 0,
      };
    }
    case 'pricing based time of usage':
      return ofComponents(componentsAt(tariff, local), minutes);
    case 'pricing based generic': {
      const elements = Object.values(tariff.pricingElements ?? {}).flat();
      const inForce = elements.filter(
        ({ restrictions }) =>
          isInForce({ startDate: restrictions?.start_date, endDate: restrictions?.end_date }, local.day) &&
          (restrictions?.day_of_week?.includes(local.weekday) ?? true) &&
          !restrictions?.min_energy &&
          power >= (restrictions?.min_power ?? 0) &&
          power < (restrictions?.max_power ?? Infinity) &&
          minutes * 60 >= (restrictions?.min_duration ?? 0) &&
          minutes * 60 < (restrictions?.max_duration ?? Infinity) &&
          isBetween(local.time, restrictions?.start_time ?? '00:00', restrictions?.end_time ?? '00:00'),
      );
      return ofComponents(
        inForce.flatMap(({ priceComponents }) => priceComponents?.slice(0, 1) ?? []),
        minutes,
      );
    }
    case 'flat rate':
    case 'free':
    case 'third party':
    case 'charging not allowed':
    case 'pricing based simple text':
      return NOTHING;
  }
};

/** Whether a full car that stays at the charger may ever cost something. */
export const hasIdleFee = (tariff: Tariff): boolean => {
  const { priceForIdle, priceForIdleAtDay, priceForIdleAtNight, standardTariffIdleFee, pricingElements } = tariff;
  const ofElements = (pricingElements?.IDLE ?? []).flatMap(({ priceComponents }) => priceComponents ?? []);
  const prices = [priceForIdle, priceForIdleAtDay, priceForIdleAtNight, standardTariffIdleFee];
  return (
    tariff.priceType === 'standard_tod' ||
    [...prices, ...ofElements.map(({ price }) => price)].some((price) => Number(price) > 0)
  );
};

/** What it costs to plug in at this time, whatever follows. */
export const sessionFee = (tariff: Tariff, local: LocalTime): number => {
  const ofPeriod = tariff.priceType === 'standard_tod' ? standardPeriod(local).connectionFee : 0;
  const components = [
    ...componentsAt(tariff, local),
    ...Object.values(tariff.pricingElements ?? {}).flatMap(([first]) => first?.priceComponents?.slice(0, 1) ?? []),
  ];
  const perSession = components.filter(({ type }) => type === 'FLAT' || type === 'FLAT_TOU');
  return [tariff.priceForSession, tariff.connectionFee, ofPeriod, ...perSession.map(({ price }) => price)].reduce(
    (sum: number, price) => sum + orNothing(price),
    0,
  );
};
