import { Fragment, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import NativeMap, { Polygon } from 'react-native-maps';

import { mapStyleOf } from './mapStyles';
import { provider } from './provider';
import type { MapViewProps } from './types';

export const MapView = ({
  ref,
  look,
  minZoom,
  maxZoom,
  userPosition,
  onReady,
  onUnavailable: _never,
  onRegionSettled,
  onPress,
  rotateEnabled = false,
  children,
  ...view
}: MapViewProps) => {
  const map = useRef<NativeMap>(null);
  useImperativeHandle(ref, () => ({
    animateToRegion: (region, milliseconds) => map.current?.animateToRegion(region, milliseconds),
    fitTo: (points, padding) =>
      map.current?.fitToCoordinates(points, {
        animated: true,
        edgePadding: { top: padding, right: padding, bottom: padding, left: padding },
      }),
  }));
  const [timesReady, setTimesReady] = useState(0);
  const style = useMemo(() => mapStyleOf(look), [look]);
  return (
    <NativeMap
      {...view}
      ref={map}
      provider={provider}
      googleRenderer="LATEST"
      style={StyleSheet.absoluteFill}
      customMapStyle={style}
      userInterfaceStyle={look.isDark ? 'dark' : 'light'}
      minZoomLevel={minZoom}
      maxZoomLevel={maxZoom}
      rotateEnabled={rotateEnabled}
      moveOnMarkerPress={false}
      toolbarEnabled={false}
      showsUserLocation={userPosition !== undefined}
      showsMyLocationButton={Platform.OS === 'android'}
      userLocationPriority="high"
      onMapReady={() => {
        setTimesReady(timesReady + 1);
        onReady?.();
        // Not every map reports the region that it begins with.
        if (timesReady === 0) onRegionSettled?.(view.initialRegion);
      }}
      onRegionChangeComplete={(region) => onRegionSettled?.(region)}
      onPress={({ nativeEvent }) => onPress?.(nativeEvent.coordinate)}
    >
      {/* Android's map is ready anew each time it was covered, and by then has lost hold of what was drawn on it. */}
      <Fragment key={timesReady}>
        {look.outline && (
          <Polygon coordinates={[...look.outline]} strokeColor="gray" strokeWidth={1} fillColor="transparent" />
        )}
        {children}
      </Fragment>
    </NativeMap>
  );
};

/** A phone has the map's code already. */
export const prepareMap = (): void => undefined;
