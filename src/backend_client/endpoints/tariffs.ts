import type { Day, EvseId, TariffId } from '../records/forms';
import type { OffPeakSettings, OptimisedPricePeriods, TariffPricePeriod, TouPricePeriods } from '../records/tariffs';
import { endpoint } from './endpoint';

export const tariffs = {
  getTariffByEvseIdTariffGroup: endpoint<{ evseId: EvseId }, { tariffGroup: TariffId }>(
    'GET /app/tariffs/{evseId}/tariff-group',
  ),
  getTariffOptimisedByEvseIdPricePeriods: endpoint<{ evseId: EvseId }, OptimisedPricePeriods>(
    'GET /app/tariffs/optimised/{evseId}/price-periods',
  ),
  getTariffTouByEvseIdPricePeriods: endpoint<{ evseId: EvseId }, TouPricePeriods>(
    'GET /app/tariffs/tou/{evseId}/price-periods',
  ),
  getTariffByTariffGroupPricePeriods: endpoint<{ tariffGroup: TariffId; date?: Day }, TariffPricePeriod[]>(
    'GET /app/tariffs/{tariffGroup}/price-periods',
    { query: ['date'] },
  ),
  getChargePointByEvseIdOffPeakSettings: endpoint<{ evseId: EvseId }, OffPeakSettings>(
    'GET /app/charge-points/{evseId}/off-peak-settings',
    { wrapped: 'data' },
  ),
};
