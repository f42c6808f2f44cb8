import { type RefObject, useRef } from 'react';
import { Platform } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { ButtonIcon, useTheme } from '@/design_system';
import { geolocation } from '@/platform/geolocation/geolocation';
import { GeolocationErrorCode, type Position } from '@/platform/geolocation/types';
import type { MapCamera } from '@/platform/map/types';

import { zoomOnCoordinates } from '../../data/pins/MapArea';
import { MapTestID } from './testIds';
import { useWarnOfNoPosition } from './useWarnOfNoPosition';

const ZOOM = 16;
const SIZE = 55;
const EDGE = 11;
/** How far from the map's edge other things begin that stand beside the button. */
export const BESIDE_LOCATE_BUTTON = EDGE + SIZE + EDGE;

interface Props {
  camera: RefObject<MapCamera | null>;
  onLocated?: (position: Position) => void;
}

/** Moves a map to the user. Android's map has a button of its own. */
export const LocateButton = ({ camera, onLocated }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const warn = useWarnOfNoPosition();
  const isAsking = useRef(false);
  const locate = async () => {
    if (isAsking.current) return;
    isAsking.current = true;
    const { position, error } = await geolocation.currentPosition();
    isAsking.current = false;
    if (position) {
      onLocated?.(position);
      camera.current?.animateToRegion(zoomOnCoordinates(position, ZOOM), 1000);
    } else if (error !== GeolocationErrorCode.POSITION_UNAVAILABLE) warn(error);
  };
  if (Platform.OS === 'android') return null;
  return (
    <ButtonIcon
      size="L"
      icon="crosshair"
      accessibilityLabel={t('personalAssets:configuration.settings.select-texts.location')}
      onPress={locate}
      testID={MapTestID.LocateButton}
      style={[
        { position: 'absolute', end: EDGE, bottom: EDGE, width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
        { alignItems: 'center', justifyContent: 'center' },
        theme.shadows.shadowSecondary,
      ]}
    />
  );
};
