import type { MapFiltersConfiguration } from '@/backend_client';

/** Whether the operator offers any filter for the map. */
export const hasAnyFilterEnabled = (configuration: MapFiltersConfiguration | null | undefined): boolean =>
  Object.values(configuration?.enabled_filters ?? {}).some(Boolean);
