import type { LocationDetails, LocationId, LocationsAnswer, Tariff, TariffId } from '@/backend_client';

export type LocationsById = Readonly<Record<LocationId, LocationDetails>>;
export type TariffsById = Readonly<Record<TariffId, Tariff>>;

interface LocationsObj {
  locationsObj: LocationsById;
  tariffsObj: TariffsById;
}

const byId = <Row extends { id: number }>(rows: readonly Row[] = []): Record<number, Row> =>
  Object.fromEntries(rows.map((row) => [row.id, row]));

/** The answer in the store's form. Each location notes when it was read. */
export const mapToLocationsObj = (
  { locations, tariffs }: Partial<LocationsAnswer>,
  now: Date = new Date(),
): LocationsObj => {
  const detailsCacheTimestamp = now.toISOString();
  return {
    locationsObj: byId(locations?.map((location) => ({ ...location, detailsCacheTimestamp }))),
    tariffsObj: byId(tariffs),
  };
};
