import { useAppDispatch } from '@/app/state/hooks';
import type { MapFilterValues } from '@/backend_client';
import { useSettings } from '@/features/account/data';

import { fetchPins, type MapBoundaries, type PinFeature } from '../../data';

/** Reads the pins of an area as the operator wants them; fails when the request does. */
export const usePinRequest = () => {
  const dispatch = useAppDispatch();
  const { isPinsAvailabilityEnabled, pinsLimit: limit } = useSettings().features?.pins ?? {};
  return async (mapBoundaries: MapBoundaries, mapFilters: MapFilterValues): Promise<PinFeature[]> =>
    (await dispatch(
      fetchPins({
        mapBoundaries,
        mapFilters,
        isPinsAvailabilityEnabled: isPinsAvailabilityEnabled ?? undefined,
        limit,
      }),
    ).unwrap()) ?? [];
};
