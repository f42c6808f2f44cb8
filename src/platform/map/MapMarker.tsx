import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Marker } from 'react-native-maps';

import { LocationCallout } from './LocationCallout';
import { provider } from './provider';
import type { MapMarkerProps } from './types';

/** How long a new marker is watched until its drawing is laid out. To watch it for good would cost every frame. */
const TRACKING_TIME = 500;

export const MapMarker = ({
  latitude,
  longitude,
  anchor,
  label,
  zIndex,
  onPress,
  onDragEnd,
  callout,
  children,
}: MapMarkerProps) => {
  const [isNew, setIsNew] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsNew(false), TRACKING_TIME);
    return () => clearTimeout(timer);
  }, []);
  // The system's own map of an iPhone ignores `anchor` and centres the drawing on the place.
  const mustRise = anchor === 'bottom' && provider === undefined;
  const [height, setHeight] = useState(0);
  return (
    <Marker
      coordinate={{ latitude, longitude }}
      anchor={{ x: 0.5, y: anchor === 'bottom' ? 1 : 0.5 }}
      centerOffset={mustRise ? { x: 0, y: -height / 2 } : undefined}
      accessibilityLabel={label}
      zIndex={zIndex}
      tracksViewChanges={isNew}
      stopPropagation
      draggable={onDragEnd !== undefined}
      onPress={() => onPress?.()}
      onDragEnd={({ nativeEvent }) => onDragEnd?.(nativeEvent.coordinate)}
    >
      <View
        pointerEvents="none"
        onLayout={mustRise ? ({ nativeEvent }) => setHeight(nativeEvent.layout.height) : undefined}
      >
        {children}
      </View>
      {callout && <LocationCallout {...callout} />}
    </Marker>
  );
};
