import { Storage } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';
import type { MapFilterValues } from '@/backend_client';

const isFilterRecord = (value: unknown): value is MapFilterValues =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The filters of the map outlive the app's run, until their user signs out. */
export const MapFiltersStorage = {
  ...Storage,

  getMapFilters: (): MapFilterValues | null => {
    const filters = Storage.getKey(StorageKeyEnum.MAP_FILTERS);
    return isFilterRecord(filters) ? filters : null;
  },
  setMapFilters: (filters: MapFilterValues): void => Storage.set(StorageKeyEnum.MAP_FILTERS, filters),
  deleteMapFilters: (): void => Storage.delete(StorageKeyEnum.MAP_FILTERS),
};
