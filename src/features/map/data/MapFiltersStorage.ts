import { Storage, storedRecord } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';
import type { MapFilterValues } from '@/backend_client';

/** Keeps the map's filters on the device until their user signs out. */
export const MapFiltersStorage = {
  ...Storage,

  getMapFilters: (): MapFilterValues | null => storedRecord(StorageKeyEnum.MAP_FILTERS) as MapFilterValues | null,
  setMapFilters: (filters: MapFilterValues): void => Storage.set(StorageKeyEnum.MAP_FILTERS, filters),
  deleteMapFilters: (): void => Storage.delete(StorageKeyEnum.MAP_FILTERS),
};
