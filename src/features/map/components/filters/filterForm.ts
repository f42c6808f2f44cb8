import type { ConnectorTypeEnum } from '@/backend_client';
import { type MapFilterValues } from '@/backend_client';

/** Every filter as its control shows it. */
export interface FilterForm {
  plugs: readonly ConnectorTypeEnum[];
  ac: boolean;
  dc: boolean;
  networks: boolean;
  openOnly: boolean;
  cable_only: boolean;
  free_only: boolean;
  min_power: number;
}

export const formOf = (filters: MapFilterValues): FilterForm => ({
  plugs: Array.isArray(filters.plug_type) ? filters.plug_type : [],
  ac: filters.current_type !== 'dc',
  dc: filters.current_type !== 'ac',
  networks: filters.networks !== false,
  openOnly: Boolean(filters.openOnly),
  cable_only: Boolean(filters.cable_only),
  free_only: Boolean(filters.free_only),
  min_power: Number(filters.min_power) || 0,
});

/** The form as the backend wants it, without the controls that filter nothing. */
export const filtersOf = ({
  plugs,
  ac,
  dc,
  networks,
  openOnly,
  cable_only,
  free_only,
  min_power,
}: FilterForm): MapFilterValues => ({
  ...(plugs.length > 0 && { plug_type: [...plugs].sort() }),
  ...(ac !== dc && { current_type: ac ? 'ac' : 'dc' }),
  ...(!networks && { networks }),
  ...(openOnly && { openOnly }),
  ...(cable_only && { cable_only }),
  ...(free_only && { free_only }),
  ...(min_power > 0 && { min_power }),
});
