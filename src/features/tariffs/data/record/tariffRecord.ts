import type { Tariff, TariffId } from '@/backend_client';

export const getTariff = (
  tariffId: TariffId | null | undefined,
  tariffs: Readonly<Record<TariffId, Tariff>> | undefined,
): Tariff | undefined => (tariffId ? tariffs?.[tariffId] : undefined);

/** Picks the members that a price type knows; `names` is such as `{ ...TariffEnum, ...DurationEnergyEnum }`. */
export const extractTariffProperties = <Name extends keyof Tariff>(
  names: Readonly<Record<string, Name>>,
  tariff: Tariff,
): Pick<Tariff, Name> => {
  const wanted = new Set<string>(Object.values(names));
  return Object.fromEntries(Object.entries(tariff).filter(([name]) => wanted.has(name))) as Pick<Tariff, Name>;
};

/** Sorts the rows in place by the operator's order; rows that it doesn't name follow as they were. */
export const sortPricing = <Row extends { priority?: number }>(rows: Row[]): Row[] =>
  rows.sort(({ priority: one = Infinity }, { priority: other = Infinity }) => (one === other ? 0 : one - other));
