import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { usePushNotifications } from '@/app/push_notifications/usePushNotifications';
import type { LeftDrawer } from '@/app/routes/LeftDrawerContext';
import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import type { LocationId, MapFilterValues } from '@/backend_client';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';

import { hasAnyFilterEnabled } from '../data/hasAnyFilterEnabled';
import { isNotEmpty } from '../data/isNotEmpty';
import { useGetFiltersQuery } from '../data/MapEndpoints';
import { resetMapFilters, selectMapFilters } from '../data/publicChargingSlice';
import { LocationDrawer } from './drawer/LocationDrawer';
import { MapFiltersMenu } from './filters/MapFiltersMenu';
import { MapDrawerHeader } from './header/MapDrawerHeader';
import { Map } from './map/Map';
import { useUserPosition } from './map/useUserPosition';

/** The map tab's first screen. */
export const PublicChargingContainer = () => {
  const dispatch = useAppDispatch();
  const filtersDrawer = useRef<LeftDrawer>(null);
  const filters = useAppSelector(selectMapFilters);
  const { position, isRefused, setPosition } = useUserPosition();

  // With other filters the pressed location may be off the map, so new filters end the selection.
  const [pressed, setPressed] = useState<{ id: LocationId; filters: MapFilterValues }>();
  const selection = pressed?.filters === filters ? pressed : undefined;

  const { data: offered } = useGetFiltersQuery();
  const areFiltersStale = offered !== undefined && !hasAnyFilterEnabled(offered) && isNotEmpty(filters);
  useEffect(() => {
    if (areFiltersStale) dispatch(resetMapFilters());
  }, [areFiltersStale, dispatch]);

  // One question at a time: the app asks for push messages only once the position is known or refused.
  const { requestPermission } = usePushNotifications();
  const mayAsk = useAppSelector(selectIsAuthenticated) && (position !== undefined || isRefused);
  useEffect(() => {
    if (mayAsk) void requestPermission();
  }, [mayAsk, requestPermission]);

  return (
    <View style={{ flex: 1 }}>
      <MapDrawerHeader rightDrawerRef={filtersDrawer} onPlaceChosen={() => setPressed(undefined)} />
      <View style={{ flex: 1 }}>
        <Map
          currentUserPosition={position}
          onUserPositionChange={setPosition}
          onMarkerPress={(id) => setPressed({ id, filters })}
        />
        <LocationDrawer selection={selection} userPosition={position} />
      </View>
      <MapFiltersMenu rightDrawerRef={filtersDrawer} />
    </View>
  );
};
