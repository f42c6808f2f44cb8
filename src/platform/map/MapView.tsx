import { useImperativeHandle, useMemo, useRef } from 'react';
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
        onReady?.();
        // Not every map reports the region that it begins with.
        onRegionSettled?.(view.initialRegion);
      }}
      onRegionChangeComplete={(region) => onRegionSettled?.(region)}
      onPress={({ nativeEvent }) => onPress?.(nativeEvent.coordinate)}
    >
      {look.outline && (
        <Polygon coordinates={[...look.outline]} strokeColor="gray" strokeWidth={1} fillColor="transparent" />
      )}
      {children}
    </NativeMap>
  );
};

/** A phone has the map's code already. */
export const prepareMap = (): void => undefined;
