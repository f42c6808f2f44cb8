/*
 * Declares the price lookups for an EVSE. They are plain GETs keyed by `evseId`, except that the
 * general price periods are keyed by a tariff group, which `getTariffByEvseIdTariffGroup` has to
 * supply first.
 */
import type { Day, EvseId, TariffId } from '../records/forms';
import type { OffPeakSettings, OptimisedPricePeriods, TariffPricePeriod, TouPricePeriods } from '../records/tariffs';
import { list, record } from '../shapes/Shape';
import * as shapes from '../shapes/shapes';
import { endpoint } from './endpoint';

/**
 * `date` goes into the query and may be left out. The off-peak path speaks of charge points but
 * its placeholder still takes an `EvseId`.
 */
export const tariffs = {
  getTariffByEvseIdTariffGroup: endpoint<{ evseId: EvseId }, { tariffGroup: TariffId }>(
    'GET /app/tariffs/{evseId}/tariff-group',
    record(),
  ),
  getTariffOptimisedByEvseIdPricePeriods: endpoint<{ evseId: EvseId }, OptimisedPricePeriods>(
    'GET /app/tariffs/optimised/{evseId}/price-periods',
    shapes.optimisedPrices,
  ),
  getTariffTouByEvseIdPricePeriods: endpoint<{ evseId: EvseId }, TouPricePeriods>(
    'GET /app/tariffs/tou/{evseId}/price-periods',
    shapes.touPricePeriods,
  ),
  getTariffByTariffGroupPricePeriods: endpoint<{ tariffGroup: TariffId; date?: Day }, TariffPricePeriod[]>(
    'GET /app/tariffs/{tariffGroup}/price-periods',
    list(),
    { query: ['date'] },
  ),
  getChargePointByEvseIdOffPeakSettings: endpoint<{ evseId: EvseId }, OffPeakSettings>(
    'GET /app/charge-points/{evseId}/off-peak-settings',
    record(),
    { wrapped: 'data' },
  ),
};
