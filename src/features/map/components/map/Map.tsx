import { useIsFocused } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Keyboard, View } from 'react-native';

import { useAppSelector } from '@/app/state/hooks';
import type { LocationId } from '@/backend_client';
import { useOwnedTimer } from '@/design_system/timers/useOwnedTimer';
import type { Position } from '@/platform/geolocation/types';
import { MapView } from '@/platform/map/MapView';
import type { MapCamera, MapRegion } from '@/platform/map/types';
import { useStableCallback } from '@/shared/stable_callback/useStableCallback';
import { LoadingProgressBar } from '@/shared/web_pages/LoadingProgressBar';

import { ClustersService } from '../../data/pins/ClustersService';
import { isInRegion, zoomOnCoordinates } from '../../data/pins/MapArea';
import { positionOf } from '../../data/pins/PinFeature';
import { selectCurrentFavoritePinLocation } from '../../data/publicChargingSlice';
import { ConnectionAlert } from './ConnectionAlert';
import { geNearestPinLocation } from './geNearestPinLocation';
import { LocateButton } from './LocateButton';
import { MapBottomAlerts } from './MapBottomAlerts';
import { MapUnavailableAlert } from './MapUnavailableAlert';
import { PinMarkers } from './PinMarkers';
import { MapTestID } from './testIds';
import { useChosenPlace } from './useChosenPlace';
import { useFetchVisiblePinLocations } from './useFetchVisiblePinLocations';
import { useFreshDetails } from './useFreshDetails';
import { useMapLook } from './useMapLook';
import { useMapPins } from './useMapPins';
import { DEFAULT_ZOOM_LEVEL, MAX_ZOOM_LEVEL, useOperatorsRegion } from './useOperatorsRegion';

const ZOOMS = { favorite: 17, place: 15 };
/** Keeps the pins at the edge in sight, as a pin is drawn above its place. */
const FIT_PADDING = 60;
const AROUND_USER = { latitudeDelta: 1, longitudeDelta: 1 };

interface Props {
  currentUserPosition: Position | undefined;
  onUserPositionChange: (position: Position) => void;
  /** Called once the location's details are held. */
  onMarkerPress: (id: LocationId) => void;
}

/** The operator's chargers on a map. */
export const Map = ({ currentUserPosition: user, onUserPositionChange, onMarkerPress }: Props) => {
  const camera = useRef<MapCamera>(null);
  const [status, setStatus] = useState<'loading' | 'ready' | 'unavailable'>('loading');
  const isReady = status === 'ready';
  const operatorsRegion = useOperatorsRegion();

  // Counts the user's moves. Before the first, the camera shows the user, then the nearest pin too.
  const choices = useRef(0);
  const moveTo = (region: MapRegion) => {
    choices.current += 1;
    camera.current?.animateToRegion(region);
  };
  const { region, features, isLoading, showAlone, endFavorite, hurry, onRegionSettled } = useMapPins((pins, shown) => {
    const nearest = user && choices.current === 0 && isInRegion(user, shown) && geNearestPinLocation(user, pins);
    if (!nearest) return;
    choices.current = 1;
    camera.current?.fitTo([user, nearest], FIT_PADDING);
  });
  const jumpToUser = useStableCallback((position: Position) => {
    hurry();
    camera.current?.animateToRegion({ ...position, ...AROUND_USER }, 0);
  });
  // Before the browser paints: painting the region that the map leaves would hold up the pins.
  useLayoutEffect(() => {
    if (isReady && user && choices.current === 0) jumpToUser(user);
  }, [isReady, user, jumpToUser]);
  useFetchVisiblePinLocations(features);
  const followUser = (position: Position) => {
    choices.current ||= 1;
    onUserPositionChange(position);
  };

  const { hasFreshDetails, isReading } = useFreshDetails();
  // Uses the latest zoom: the user may have changed it since the press.
  const centreOn = useStableCallback((position: Position) => region && moveTo({ ...region, ...position }));
  const pressed = useRef<{ id: LocationId; choice: number }>(null);
  const pressPin = async (id: LocationId, position: Position) => {
    Keyboard.dismiss();
    // Whatever the user chooses while the details are being read takes the place of this pin. The same pin pressed again
    // is no other choice: it opens with the first answer.
    const isSame = pressed.current?.id === id && pressed.current.choice === choices.current;
    const choice = isSame ? choices.current : (choices.current += 1);
    pressed.current = { id, choice };
    if (!(await hasFreshDetails(id)) || choice !== choices.current) return;
    hurry();
    centreOn(position);
    onMarkerPress(id);
  };
  const pressCluster = (clusterId: number, position: Position) => {
    Keyboard.dismiss();
    const zoom = ClustersService.getClusterExpansion(clusterId);
    if (zoom === null) return;
    hurry();
    moveTo(zoomOnCoordinates(position, zoom));
  };

  const favorite = useAppSelector(selectCurrentFavoritePinLocation);
  const isInView = useIsFocused();
  const timer = useOwnedTimer();
  const showFavorite = useStableCallback(({ pin, locationDetails }: NonNullable<typeof favorite>) => {
    showAlone(pin);
    moveTo(zoomOnCoordinates(positionOf(pin), ZOOMS.favorite));
    onMarkerPress(locationDetails.id);
    // The drawer opens with the known details; if they are out of date, it shows the new ones as soon as they come.
    void hasFreshDetails(locationDetails.id);
    if (status === 'unavailable') endFavorite();
  });
  useEffect(() => {
    // A map that has just come into view needs a moment to find its size.
    if (favorite && isInView && status !== 'loading') timer.start(() => showFavorite(favorite), 200);
  }, [favorite, isInView, status, showFavorite, timer]);

  useChosenPlace(isReady, (position) => moveTo(zoomOnCoordinates(position, ZOOMS.place)));

  return (
    <View style={{ flex: 1, overflow: 'hidden' }}>
      <MapView
        ref={camera}
        testID={MapTestID.NativeMapView}
        initialRegion={operatorsRegion}
        look={useMapLook()}
        minZoom={DEFAULT_ZOOM_LEVEL}
        maxZoom={MAX_ZOOM_LEVEL}
        userPosition={isReady ? user : undefined}
        onReady={() => setStatus('ready')}
        onUnavailable={() => setStatus('unavailable')}
        onRegionSettled={onRegionSettled}
        onPress={() => Keyboard.dismiss()}
        onPanDrag={() => {
          // Moving the map isn't a choice: a pin that was pressed before still opens.
          choices.current ||= 1;
          endFavorite();
          Keyboard.dismiss();
        }}
      >
        <PinMarkers features={features} onPinPress={pressPin} onClusterPress={pressCluster} />
      </MapView>
      {(isLoading || isReading || status === 'loading') && <LoadingProgressBar />}
      {status === 'unavailable' && <MapUnavailableAlert />}
      <ConnectionAlert />
      <MapBottomAlerts />
      {isReady && <LocateButton camera={camera} onLocated={followUser} />}
    </View>
  );
};
