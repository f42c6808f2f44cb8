import {
  DurationEnergyEnum,
  DurationEnergyTimeOfDayTariffEnum,
  EnergyTimeOfUseTariffEnum,
  FlatRateTariffEnum,
  OptimizedDynamicOffPeakTariffEnum,
  OptimizedDynamicTariffEnum,
  PeakPowerLevelsTariffEnum,
  PowerLevelsTariffEnum,
  StandardTariffEnum,
  StandardTimeOfDayTariffEnum,
  TariffEnum,
  type PriceTypeEnum,
  type LooseNumber,
  PriceFieldsFormatterTypeEnum,
  type Tariff,
} from '@/backend_client';

import { extractTariffProperties, sortPricing } from '../record/tariffRecord';
import type { PricingRow } from './PricingRow';
import { rowsOf, type TariffWriting } from './rowsOf';

type Table = (tariff: Tariff, writing: TariffWriting) => PricingRow[];

/** A table sees the fields of its own price type, and none that another type has left in the tariff. */
const tableOf =
  <Field extends keyof Tariff>(
    fields: Readonly<Record<string, Field>>,
    rows: (tariff: Pick<Tariff, Field | TariffEnum>, writing: TariffWriting) => PricingRow[],
  ): Table =>
  (tariff, writing) =>
    rows(extractTariffProperties<Field | TariffEnum>({ ...TariffEnum, ...fields }, tariff), writing);

const UNIT_PRICE = PriceFieldsFormatterTypeEnum.UnitPriceFormatter;

const threshold = (kw: LooseNumber | undefined): string => Number(kw ?? 0).toFixed(2);
const perMinute = ({ t, price }: TariffWriting, amount: number | undefined): string =>
  price(Number(amount ?? 0), UNIT_PRICE) + t('session:start.pricing.min');

const DurationEnergyTariff = tableOf(DurationEnergyEnum, (tariff, writing) => {
  const rows = rowsOf(tariff, writing);
  return [
    ...rows.connectionFee,
    ...rows.idle('priceForIdle'),
    ...rows.idleGrace,
    ...rows.durationGrace,
    ...rows.duration('priceForDuration'),
    ...rows.energy('priceForEnergy', rows.mark),
    ...rows.minPrice,
  ];
});

const DurationEnergyTODTariff = tableOf(DurationEnergyTimeOfDayTariffEnum, (tariff, writing) => {
  const { t, formatTime } = writing;
  const rows = rowsOf(tariff, writing);
  const block = (time: 'Day' | 'Night', heading: string, start: string | null | undefined) => {
    const lines = sortPricing([
      ...rows.duration(`priceForDurationAt${time}`),
      ...rows.energy(`priceForEnergyAt${time}`),
      ...rows.idle(`priceForIdleAt${time}`),
    ]);
    const since = start ? `(${t('session:start.pricing.starts-at-time', { time: formatTime(start) })})` : '';
    return rows.row(lines.length > 0, `priceForDurationAt${time}`, { heading, header: since, lines });
  };
  return [
    ...rows.connectionFee,
    ...rows.idleGrace,
    ...rows.durationGrace,
    ...block('Day', t('session:start.pricing.day'), tariff.dayTariffStart),
    ...block('Night', t('session:start.pricing.night'), tariff.nightTariffStart),
    ...rows.minPrice,
  ];
});

const EnergyTOUMainPricing = tableOf(EnergyTimeOfUseTariffEnum, (tariff, writing) => {
  const { t, formatTime } = writing;
  const { dayTariffStart: start, nightTariffStart: end } = tariff;
  const rows = rowsOf(tariff, writing);
  const hours =
    start && end
      ? `(${t('session:start.pricing.energy-tou-idle-period-from-to', { startTime: formatTime(start), endTime: formatTime(end) })})`
      : undefined;
  return [
    ...rows.connectionFee,
    ...rows.idleGrace,
    ...rows.idle('priceForIdle', hours),
    ...rows.energy('priceForEnergy', rows.mark),
    ...rows.minPrice,
  ];
});

const FlatRateTariff = tableOf(FlatRateTariffEnum, ({ priceForSession }, { t, price }) =>
  Number(priceForSession)
    ? [{ header: t('session:start.pricing.per-session'), text: price(Number(priceForSession), 'priceForSession') }]
    : [],
);

const PowerLevelsTariff = tableOf(PowerLevelsTariffEnum, (tariff, writing) => {
  const { t } = writing;
  const rows = rowsOf(tariff, writing);
  const levels = (tariff.powerLevels ?? []).flatMap((level, index, all) => {
    const text = perMinute(writing, level.price_per_minute);
    if (index < all.length - 1) {
      return rows.row(true, 'upToKW', {
        header: t('session:start.pricing.up-to', { averagePowerKw: threshold(level.max_power_kw) }),
        text,
      });
    }
    const before = all[index - 1];
    const header = before
      ? t('session:start.pricing.above', { averagePowerKw: threshold(before.average_power_kw) })
      : t('session:start.pricing.per-min');
    return rows.row(true, 'aboveKw', { header, text });
  });
  return [...levels, ...rows.minPrice];
});

const PeakPowerLevelsTariff = tableOf(PeakPowerLevelsTariffEnum, (tariff, writing) => {
  const { t } = writing;
  const rows = rowsOf(tariff, writing);
  const levels = (tariff.powerLevels ?? []).flatMap((level, index, all) => {
    const isLast = index === all.length - 1;
    const side = isLast ? 'above' : 'upTo';
    const lines = sortPricing([
      ...rows.row(true, `${side}PeakRegularPrice`, {
        header: t('session:start.pricing.regular'),
        text: perMinute(writing, level.price_per_minute),
      }),
      ...rows.row(true, `${side}PeakPriceAfterPeak`, {
        header: t('session:start.pricing.excess', { minutes: tariff.regularUseMinutes ?? '' }),
        text: perMinute(writing, level.excess_use_price_per_minute),
      }),
    ]);
    const bounding = isLast ? all[index - 1] : level;
    if (!bounding) return lines;
    const header = t(`session:start.pricing.${isLast ? 'peak-above' : 'peak-up-to'}`, {
      peakPowerKw: threshold(bounding.max_power_kw),
    });
    return rows.row(true, `${side}PeakRegularPrice`, { header, lines });
  });
  return [
    ...rows.connectionFee,
    ...rows.idleGrace.map((row) => ({ ...row, priority: undefined })),
    ...rows.minPrice,
    ...levels,
  ];
});

const StandardTariff = tableOf(StandardTariffEnum, (tariff, writing) => {
  const { t, price } = writing;
  const { row, mark, connectionFee, minPrice } = rowsOf(tariff, writing);
  const { pricingPeriodInMinutes: period, standardTariffIdleFee: idleFee } = tariff;
  const [energyFee, durationFee] = [Number(tariff.standardTariffFeePerKwh), Number(tariff.standardTariffDurationFee)];
  const cap = (period ?? 0) * (tariff.standardTariffDurationLastUnit ?? 0);
  return [
    ...connectionFee,
    ...minPrice,
    ...row(energyFee > 0, 'standardTariffFeePerKwh', {
      header: t('session:start.pricing.per-kwh'),
      text: price(energyFee, UNIT_PRICE) + mark,
    }),
    ...row(idleFee !== null && idleFee !== undefined, 'standardTariffIdleFee', {
      header: period
        ? t('session:start.pricing.idle-fee-per-minutes', { idleMinutes: period })
        : t('session:start.pricing.idle-fee'),
      text: price(Number(idleFee)),
    }),
    ...row(durationFee > 0, 'standardTariffDurationFee', {
      header: period
        ? t('session:start.pricing.duration-fee-per', { duration: period })
        : t('session:start.pricing.duration-fee'),
      note: cap ? t('session:start.pricing.duration-fee-only-for', { duration: cap }) : undefined,
      text: price(durationFee, UNIT_PRICE),
    }),
  ];
});

/** Leaves out the prices of the tariff's periods, which the prognosis shows. */
const StandardTODMainPricing = tableOf(StandardTimeOfDayTariffEnum, (tariff, writing) => {
  const rows = rowsOf(tariff, writing);
  return [...rows.idleGrace, ...rows.minPrice];
});

const OptimizedDynamicTariff = tableOf(OptimizedDynamicTariffEnum, (tariff, writing) => {
  const { t, price, formatTime } = writing;
  const rows = rowsOf(tariff, writing, UNIT_PRICE);
  const { durationFeeFrom: from, durationFeeTo: to } = tariff;
  const word = (name: 'from' | 'to' | 'only') => t(`session:start.pricing.dynamic-optimised.period-${name}`);
  const note = from && to ? [word('from'), formatTime(from), word('to'), formatTime(to), word('only')] : undefined;
  const optimised = Number(tariff.priceForEnergyWhenOptimized);
  return [
    ...rows.connectionFee,
    ...rows.minPrice,
    ...rows.row(optimised > 0, 'priceForEnergyWhenOptimized', {
      label: tariff.optimisedLabel ?? t('session:start.pricing.dynamic-optimised.label'),
      header: t('session:start.pricing.per-kwh-optimized-1'),
      text: price(optimised, UNIT_PRICE) + rows.mark,
    }),
    ...rows.fee('priceForEnergy', t('session:start.pricing.per-kwh-boost')),
    ...rows.duration('priceForDuration').map((row) => ({ ...row, note })),
    ...rows.durationGrace,
  ];
});

const OptimizedDynamicOffPeakTariff = tableOf(OptimizedDynamicOffPeakTariffEnum, (tariff, writing) => {
  const { t, formatTime } = writing;
  const rows = rowsOf(tariff, writing, UNIT_PRICE);
  const { optimisedTariffStart: start, optimisedTariffEnd: end } = tariff;
  const hours = (name: `priceForEnergyAt${'Day' | 'Night'}`, label: string, from: typeof start, to: typeof start) => {
    const lines = rows.fee(name, t('session:start.pricing.fee-per-kwh'), rows.mark);
    return rows.row(lines.length > 0, name, {
      header: from && to ? `${label} (${formatTime(from)} - ${formatTime(to)})` : label,
      lines,
    });
  };
  return [
    ...rows.connectionFee,
    ...rows.minPrice,
    ...hours('priceForEnergyAtDay', tariff.peakHoursLabel ?? t('session:start.pricing.day'), end, start),
    ...hours('priceForEnergyAtNight', tariff.offPeakHoursLabel ?? t('session:start.pricing.night'), start, end),
  ];
});

const TABLES: Partial<Record<PriceTypeEnum, Table>> = {
  'duration+energy': DurationEnergyTariff,
  'duration+energy time of day': DurationEnergyTODTariff,
  'energy tou': EnergyTOUMainPricing,
  'flat rate': FlatRateTariff,
  'power levels': PowerLevelsTariff,
  'peak power levels': PeakPowerLevelsTariff,
  standard: StandardTariff,
  standard_tod: StandardTODMainPricing,
  'optimised dynamic pricing': OptimizedDynamicTariff,
  optimised: OptimizedDynamicOffPeakTariff,
};

/** A tariff's price table, in the operator's order; empty for a price type that has none. */
export const tariffRows: Table = (tariff, writing) => sortPricing(TABLES[tariff.priceType]?.(tariff, writing) ?? []);
