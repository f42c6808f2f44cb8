import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Marker } from 'react-native-maps';

import { LocationCallout } from './LocationCallout';
import type { MapMarkerProps } from './types';

/** Until its drawing is laid out; watching it for good would cost every frame. */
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
  return (
    <Marker
      coordinate={{ latitude, longitude }}
      anchor={{ x: 0.5, y: anchor === 'bottom' ? 1 : 0.5 }}
      accessibilityLabel={label}
      zIndex={zIndex}
      tracksViewChanges={isNew}
      stopPropagation
      draggable={onDragEnd !== undefined}
      onPress={() => onPress?.()}
      onDragEnd={({ nativeEvent }) => onDragEnd?.(nativeEvent.coordinate)}
    >
      <View pointerEvents="none">{children}</View>
      {callout && <LocationCallout {...callout} />}
    </Marker>
  );
};
