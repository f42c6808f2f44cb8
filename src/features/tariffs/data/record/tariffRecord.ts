import type { Tariff, TariffId } from '@/backend_client';

export const getTariff = (
  tariffId: TariffId | null | undefined,
  tariffs: Readonly<Record<TariffId, Tariff>> | undefined,
): Tariff | undefined => (tariffId ? tariffs?.[tariffId] : undefined);

/** Only those members of a tariff that a price type knows: `{ ...TariffEnum, ...DurationEnergyEnum }`. */
export const extractTariffProperties = <Name extends keyof Tariff>(
  names: Readonly<Record<string, Name>>,
  tariff: Tariff,
): Pick<Tariff, Name> => {
  const wanted = new Set<string>(Object.values(names));
  return Object.fromEntries(Object.entries(tariff).filter(([name]) => wanted.has(name))) as Pick<Tariff, Name>;
};

/** In place, as the operator orders them; those without a place of their own follow as they stood. */
export const sortPricing = <Row extends { priority?: number }>(rows: Row[]): Row[] =>
  rows.sort(({ priority: one = Infinity }, { priority: other = Infinity }) => (one === other ? 0 : one - other));
