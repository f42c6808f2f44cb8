import { useEffect, useEffectEvent } from 'react';

import { useAppDispatch } from '@/app/state/hooks';
import { MapPlacesCacheKeys, useGetGooglePlaceDetailsMutation } from '@/features/places/data/MapPlacesEndpoints';
import type { Position } from '@/platform/geolocation/types';
import { isNumber } from '@/shared/formatting/isNumber';

import { removeSelectedFavoriteLocation } from '../../data/publicChargingSlice';

/** Calls `onChosen` once for each place that the user picks in the search, as soon as the map is ready. */
export const useChosenPlace = (isReady: boolean, onChosen: (position: Position) => void): void => {
  const dispatch = useAppDispatch();
  const [, { data: place, reset }] = useGetGooglePlaceDetailsMutation({ fixedCacheKey: MapPlacesCacheKeys.GetDetails });
  const take = useEffectEvent(({ latitude, longitude }: Partial<Position> = {}) => {
    if (isNumber(latitude) && isNumber(longitude)) onChosen({ latitude, longitude });
    dispatch(removeSelectedFavoriteLocation());
    reset();
  });
  useEffect(() => {
    if (place && isReady) take(place.location ?? undefined);
  }, [place, isReady]);
};
