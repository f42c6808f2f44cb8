import type { Translate } from '@/app/localisation/texts';
import type { PersonalTypeEnum } from '@/backend_client';
import { type LooseNumber, type PersonalTariff } from '@/backend_client';

/** A row without `text` is a heading for the rows below it. */
export interface PersonalTariffRow {
  header: string;
  text?: string;
}

interface Writing {
  t: Translate;
  /** Writes an amount of the tariff. */
  price: (amount: number) => string;
  /** The subscription's free energy counts here. */
  hasAllowance: boolean;
}

const WITH_PRICE_PER_KWH: readonly PersonalTypeEnum[] = ['agile streets', 'optimised', 'energy tou', 'duration+energy'];

type Loose = LooseNumber | null | undefined;

/** The bound that names a level: its own or, for the last level, that of the level before. Some levels have none. */
const boundOf = (bounds: readonly Loose[], index: number) => {
  const isLast = index === bounds.length - 1;
  const kw = Number(bounds[isLast ? index - 1 : index]);
  return kw ? { isLast, kw: kw.toFixed(2) } : undefined;
};

export const personalTariffRows = (
  { type, pricing }: PersonalTariff,
  { t, price, hasAllowance }: Writing,
): PersonalTariffRow[] => {
  const fee = (header: string, amount: Loose, mark = '') =>
    Number(amount) ? [{ header, text: price(Number(amount)) + mark }] : [];
  const perKwh = (amount: Loose, header = t('session:start.pricing.per-kwh')) =>
    fee(header, amount, hasAllowance ? '*' : '');
  // `min.` is added after formatting: the operator's decimal comma would replace its point.
  const perMinute = (header: string, amount: Loose) => ({
    header,
    text: price(Number(amount ?? 0)) + t('session:start.pricing.min'),
  });
  const grace = (header: string, minutes: Loose) =>
    Number(minutes)
      ? [{ header, text: t('session:start.pricing.duration-fee-grace-period-value', { period: String(minutes) }) }]
      : [];
  const period = pricing.pricePeriodInMinutes;
  const perPeriod = (amount: Loose) =>
    fee(t('session:start.pricing.per-period-minutes', { period: String(period || 1) }), amount);

  const dayAndNight = () => [
    { header: t('session:start.pricing.day') },
    ...perPeriod(pricing.dayPricePerPeriod),
    ...perKwh(pricing.dayPricePerKwh),
    { header: t('session:start.pricing.night') },
    ...perPeriod(pricing.nightPricePerPeriod),
    ...perKwh(pricing.nightPricePerKwh),
  ];

  const peakAndOffPeak = () => {
    const { optimisedTariffStart: start, optimisedTariffEnd: end } = pricing;
    const hours = (name: string, amount: Loose, from: Loose, to: Loose) => {
      const header = from && to ? `${name} (${String(from).slice(0, 5)} - ${String(to).slice(0, 5)})` : name;
      return Number(amount) ? [{ header }, ...perKwh(amount, t('session:start.pricing.fee-per-kwh'))] : [];
    };
    return [
      ...hours(pricing.peakHoursLabel || t('session:start.pricing.day'), pricing.priceForEnergyAtDay, end, start),
      ...hours(
        pricing.offPeakHoursLabel || t('session:start.pricing.night'),
        pricing.priceForEnergyAtNight,
        start,
        end,
      ),
    ];
  };

  const steps = () => {
    const { feePerUnit, lastUnit } = pricing.multiPricePerDuration?.[0] ?? {};
    return [
      ...fee(
        period
          ? t('session:start.pricing.duration-fee-per', { duration: period })
          : t('session:start.pricing.duration-fee'),
        feePerUnit,
      ),
      ...(period && lastUnit
        ? [{ header: t('session:start.pricing.duration-fee-only-for', { duration: period * lastUnit }) }]
        : []),
      ...perKwh(pricing.multiPricePerKwh?.[0]?.feePerKwh),
    ];
  };

  const peakLevels = () =>
    (pricing.peakPowerLevels ?? []).flatMap((level, index, levels) => {
      const bound = boundOf(
        levels.map(({ peakPowerUpToKw }) => peakPowerUpToKw),
        index,
      );
      return [
        ...(bound
          ? [
              {
                header: t(`session:start.pricing.${bound.isLast ? 'peak-above' : 'peak-up-to'}`, {
                  peakPowerKw: bound.kw,
                }),
              },
            ]
          : []),
        perMinute(t('session:start.pricing.regular'), level.regularPricePerMinute),
        perMinute(
          t('session:start.pricing.excess', { minutes: String(pricing.regularUsePeriod ?? '') }),
          level.excessUsePricePerMin,
        ),
      ];
    });

  const averageLevels = (pricing.averagePowerLevels ?? []).map((level, index, levels) => {
    const bound = boundOf(
      levels.map(({ averagePowerUpToKw }) => averagePowerUpToKw),
      index,
    );
    const header = bound
      ? t(`session:start.pricing.${bound.isLast ? 'above' : 'up-to'}`, { averagePowerKw: bound.kw })
      : t('session:start.pricing.duration-fee');
    return perMinute(header, level.pricePerMinute);
  });

  return [
    ...fee(t('session:start.pricing.connection-fee'), pricing.connectionFee),
    ...fee(t('session:start.pricing.idle-fee-per-minute'), pricing.idleFeePerMinute),
    ...grace(t('session:start.pricing.idle-fee-grace-period'), pricing.idleFeeGracePeriodMinutes),
    ...grace(t('session:start.pricing.duration-fee-grace-period-label'), pricing.durationFeeGracePeriod),
    ...(type === 'duration+energy time of day' ? dayAndNight() : []),
    ...perPeriod(pricing.pricePerPeriod),
    ...(WITH_PRICE_PER_KWH.includes(type) ? perKwh(pricing.pricePerKwh) : []),
    ...(type === 'optimised' ? peakAndOffPeak() : []),
    ...fee(t('session:start.pricing.min_price'), pricing.minPrice),
    ...fee(
      period
        ? t('session:start.pricing.idle-fee-per-minutes', { idleMinutes: period })
        : t('session:start.pricing.idle-fee'),
      pricing.multiIdleFee?.[0]?.feePerUnit,
    ),
    ...(type === 'standard' ? steps() : []),
    ...fee(t('session:start.pricing.per-session'), pricing.pricePerSession),
    ...(type === 'peak power levels' ? peakLevels() : []),
    ...averageLevels,
  ];
};
