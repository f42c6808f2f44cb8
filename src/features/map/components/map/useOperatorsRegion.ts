import { useSettings } from '@/features/operator_settings/data/useSettings';
import type { MapRegion } from '@/platform/map/types';

import { zoomOnCoordinates } from '../../data/pins/MapArea';

export const DEFAULT_ZOOM_LEVEL = 3;
export const MAX_ZOOM_LEVEL = 20;

/** The operator's region, which a map shows while nothing better is known. */
export const useOperatorsRegion = (): MapRegion => {
  const { region = { latitude: 30, longitude: 0, zoom: 0 } } = useSettings();
  const position = { latitude: Number(region?.latitude) || 0, longitude: Number(region?.longitude) || 0 };
  return zoomOnCoordinates(position, Math.max(Number(region?.zoom) || 0, DEFAULT_ZOOM_LEVEL));
};
