import { memo, useState } from 'react';
import { Platform } from 'react-native';
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

import { pinMarkerProgressType } from '@/app/brand/brandConfiguration';
import { useAppSelector } from '@/app/state/hooks';
import type { LocationId, Pin } from '@/backend_client';
import { ClusterMarker, PinMarker, useTheme } from '@/design_system';
import { selectLocations } from '@/features/locations/data/record/locationsSlice';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import type { Position } from '@/platform/geolocation/types';
import { MapMarker } from '@/platform/map/MapMarker';
import { useStableCallback } from '@/shared/stable_callback/useStableCallback';

import { type ClusterFeature, isCluster, type PinFeature, positionOf } from '../../data/pins/PinFeature';
import { selectCustomPinImages } from '../../data/publicChargingSlice';
import { MarkerTestID } from './testIds';

const CURRENT_TYPES: Partial<Record<number, 'AC' | 'DC' | 'AC/DC'>> = { 1: 'AC', 2: 'DC', 3: 'AC/DC' };
const getElectricityType = (currentTypes: Pin['currentTypes']) => CURRENT_TYPES[currentTypes ?? 0];

/** An open ring around a dot. */
const PinGlyph = ({ fill, ...svg }: SvgProps) => (
  <Svg width={16} height={16} viewBox="0 0 16 16" fill="none" {...svg}>
    <Path fill={fill} d="M8 1a7 7 0 1 0 7 7h-2a5 5 0 1 1-5-5z" />
    <Circle fill={fill} cx={8} cy={8} r={2.5} />
  </Svg>
);
const GLYPH = <PinGlyph />;

// Markers take plain values, so that only those which have changed are drawn again.

interface PinProps extends Position, Pick<Pin, 'id' | 'av' | 'currentTypes' | 'pin_image_id'> {
  onPress: (id: LocationId, position: Position) => void;
}

const LocationMarker = memo(({ id, latitude, longitude, av, currentTypes, pin_image_id, onPress }: PinProps) => {
  const { theme } = useTheme();
  const name = useAppSelector((state) => selectLocations(state)?.[id]?.name);
  const imageUri = useAppSelector((state) => selectLocations(state)?.[id]?.location_image);
  const pinImageUrl = useAppSelector((state) => selectCustomPinImages(state)[pin_image_id ?? 0]);
  const [loadedImage, setLoadedImage] = useState<string>();
  const acDc = getElectricityType(currentTypes);
  const frame = {
    backgroundColor: theme.colorBase,
    borderColor: theme.color3,
    borderRadius: theme.roundnessBorderRadius,
  };
  return (
    <MapMarker
      key={Platform.OS === 'web' ? undefined : [theme.theme, av, acDc, loadedImage].join()}
      {...{ latitude, longitude }}
      anchor="bottom"
      label={name ?? acDc ?? String(id)}
      zIndex={1}
      callout={imageUri ? { imageUri, ...frame } : undefined}
      onPress={() => onPress(id, { latitude, longitude })}
    >
      <PinMarker
        testID={`${MarkerTestID.MARKER_PREFIX}pin-${id}`}
        externalSVG={GLYPH}
        progressType={pinMarkerProgressType}
        availability={av}
        {...{ acDc, pinImageUrl }}
        onImageLoaded={() => setLoadedImage(pinImageUrl)}
      />
    </MapMarker>
  );
});

interface ClusterProps extends Position {
  count: number;
  onPress: (position: Position) => void;
}

const GroupMarker = memo(({ latitude, longitude, count, onPress }: ClusterProps) => (
  <MapMarker
    key={useTheme().theme.theme}
    {...{ latitude, longitude }}
    anchor="center"
    label={String(count)}
    onPress={() => onPress({ latitude, longitude })}
  >
    <ClusterMarker testID={`${MarkerTestID.MARKER_PREFIX}cluster-${count}`} wrappedPins={count} />
  </MapMarker>
));

interface Props {
  features: readonly (PinFeature | ClusterFeature)[];
  onPinPress: PinProps['onPress'];
  onClusterPress: (clusterId: number, position: Position) => void;
}

export const PinMarkers = ({ features, onPinPress, onClusterPress }: Props) => {
  const showsAvailability = useSettings().features?.pins?.isPinsAvailabilityEnabled;
  const pressPin = useStableCallback(onPinPress);
  // Found by its place: a cluster's id changes with every load of the pins.
  const pressCluster = useStableCallback((position: Position) => {
    const isThere = (cluster: ClusterFeature) =>
      positionOf(cluster).latitude === position.latitude && positionOf(cluster).longitude === position.longitude;
    const cluster = features.filter(isCluster).find(isThere);
    if (cluster) onClusterPress(cluster.properties.cluster_id, position);
  });

  return features.map((feature) => {
    if (isCluster(feature)) {
      const count = feature.properties.point_count;
      return (
        <GroupMarker
          key={`${count}@${feature.geometry.coordinates.join()}`}
          {...positionOf(feature)}
          count={count}
          onPress={pressCluster}
        />
      );
    }
    const { id, av, currentTypes, pin_image_id } = feature.properties;
    return (
      <LocationMarker
        key={id}
        {...positionOf(feature)}
        {...{ id, currentTypes, pin_image_id }}
        av={showsAvailability ? av : undefined}
        onPress={pressPin}
      />
    );
  });
};
