/*
 * Sets a charger's place and timezone. The pin starts at the stored position and moves with a
 * press on the map or a drag; each move looks up the address shown over the map. Apart from that,
 * `frame` finds the user and points the camera, first when the map is ready and then at each
 * return to the screen. Pin and timezone stay local until Save sends both in one update.
 */
import { buildConfiguration } from '@brand/buildConfiguration';
import { skipToken } from '@reduxjs/toolkit/query';
import { useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector } from '@/app/state/hooks';
import type { ChargerId, LooseNumber } from '@/backend_client';
import { Alert, Icon, Item, PinMarker, useTheme } from '@/design_system';
import { selectUserLanguage } from '@/features/app_settings/data/settingsSlice';
import { useUpdatePersonalChargePointMutation } from '@/features/home_charging/data/PersonalChargingEndpoints';
import { BESIDE_LOCATE_BUTTON, LocateButton } from '@/features/map/components/map/LocateButton';
import { useMapLook } from '@/features/map/components/map/useMapLook';
import { MAX_ZOOM_LEVEL, useOperatorsRegion } from '@/features/map/components/map/useOperatorsRegion';
import { useWarnOfNoPosition } from '@/features/map/components/map/useWarnOfNoPosition';
import { zoomOnCoordinates } from '@/features/map/data/pins/MapArea';
import { useGetLocationNameQuery } from '@/features/places/data/MapPlacesEndpoints';
import { geolocation } from '@/platform/geolocation/geolocation';
import { GeolocationErrorCode, type Position } from '@/platform/geolocation/types';
import { MapMarker } from '@/platform/map/MapMarker';
import { MapView } from '@/platform/map/MapView';
import type { MapCamera } from '@/platform/map/types';
import { useFocusCallbacks } from '@/shared/screen_container/useFocusCallbacks';

import { SaveButton } from './SaveButton';
import { SettingsPage } from './SettingsPage';
import { TimezoneSelect } from './TimezoneSelect';
import { useSaveAndGoBack } from './useSaveAndGoBack';

const googleApiKey = buildConfiguration.integrationConfiguration.google.mapsApiKey;
/**
 * `min` is how far out the user can zoom. `street` is the close view of a single point: the stored
 * pin at the start, or the user when there is no pin.
 */
const ZOOM = { min: 5, street: 16 };
/** Room for the pin, which stands above its point, and for the address at the bottom. */
const FIT_PADDING = 90;
const DECIMALS = 8;
/** The map's part of the window's height. More would push Save out of sight, and a drag on the map doesn't scroll. */
const MAP_SHARE = 0.5;

interface Props {
  personalChargerId: ChargerId;
  personalChargerTimezone: string | null | undefined;
  personalChargerLatitude: LooseNumber | undefined;
  personalChargerLongitude: LooseNumber | undefined;
}

const storedPosition = ({ personalChargerLatitude, personalChargerLongitude }: Props): Position | undefined => {
  const [latitude, longitude] = [Number(personalChargerLatitude), Number(personalChargerLongitude)];
  // An undefined coordinate becomes NaN, and NaN and 0 both count as no position; the map then
  // opens on the operator's region without a pin.
  return latitude && longitude ? { latitude, longitude } : undefined;
};

export const PersonalChargingConfigurationLocationContainer = (props: Props) => {
  const { personalChargerId: id, personalChargerTimezone } = props;
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { height } = useWindowDimensions();
  // Computed once, so that the same object lasts through all renders. Save compares `pin` with it
  // by reference, and a new object at each render would make an untouched pin look moved.
  const [stored] = useState(() => storedPosition(props));
  const [pin, setPin] = useState(stored);
  // May be null or undefined for a charger without a timezone; Save sends undefined in place of
  // null.
  const [timezone, setTimezone] = useState(personalChargerTimezone);

  // `currentData` is the present pin's: a late answer for an earlier pin can't take its place.
  const language = useAppSelector(selectUserLanguage);
  // Without a pin or a key, `skipToken` keeps the request from being made.
  const { currentData: names } = useGetLocationNameQuery(
    pin && googleApiKey ? { ...pin, googleApiKey, language } : skipToken,
  );
  // The first result is taken as the address. While the answer is pending, or when it has no
  // results, this is undefined and nothing covers the map.
  const address = names?.results?.[0]?.formatted_address;

  const camera = useRef<MapCamera>(null);
  const operatorsRegion = useOperatorsRegion();
  // Emptied again when a later attempt finds no position, so the map doesn't go on showing an old
  // one.
  const [user, setUser] = useState<Position>();
  const warn = useWarnOfNoPosition();
  // Whether the last attempt ended without a position. A row of such attempts warns once; a
  // position found resets this, and the next miss warns again.
  const isWarned = useRef(false);
  // With a position and a pin, the camera fits both; with a position alone, it moves to the user.
  // Without a position it stays where it is, so the pin or region it opened with remains in view.
  const frame = async () => {
    const { position } = await geolocation.currentPosition();
    setUser(position);
    if (!position && !isWarned.current) warn(GeolocationErrorCode.PERMISSION_DENIED);
    isWarned.current = !position;
    if (!position) return;
    if (pin) camera.current?.fitTo([position, pin], FIT_PADDING);
    else camera.current?.animateToRegion(zoomOnCoordinates(position, ZOOM.street));
  };
  // Stays true once set, so each later focus reads the user's position anew and frames the map
  // again.
  const [isMapReady, setIsMapReady] = useState(false);
  // When the screen first opens, the map isn't ready: `onReady` frames the pin then.
  useFocusCallbacks({ onFocus: () => void (isMapReady && frame()) });

  const [update, { isLoading }] = useUpdatePersonalChargePointMutation();
  const saveAndGoBack = useSaveAndGoBack();
  // Sent as text with a fixed number of decimals: 52.5 becomes '52.50000000'. Without a pin it is
  // undefined, so the timezone can be saved for a charger that has no position.
  const location = pin && { latitude: pin.latitude.toFixed(DECIMALS), longitude: pin.longitude.toFixed(DECIMALS) };

  return (
    <SettingsPage>
      <TimezoneSelect value={timezone} setValue={setTimezone} />
      <View style={{ height: MAP_SHARE * height, overflow: 'hidden', borderRadius: theme.roundnessBorderRadius }}>
        <MapView
          ref={camera}
          initialRegion={stored ? zoomOnCoordinates(stored, ZOOM.street) : operatorsRegion}
          look={useMapLook()}
          minZoom={ZOOM.min}
          maxZoom={MAX_ZOOM_LEVEL}
          rotateEnabled
          userPosition={user}
          onReady={() => {
            setIsMapReady(true);
            void frame();
          }}
          onPress={setPin}
          testID="charger-location-map"
        >
          {pin && (
            <MapMarker
              {...pin}
              anchor="bottom"
              label={t('personalAssets:configuration.settings.select-texts.location')}
              onDragEnd={setPin}
            >
              <PinMarker icon="house-fill" />
            </MapMarker>
          )}
        </MapView>
        {address ? (
          <Item
            title={address}
            leftElement={<Icon icon="map-pin" size="M" />}
            style={{ position: 'absolute', bottom: theme.spacingS, start: theme.spacingXS, end: BESIDE_LOCATE_BUTTON }}
          />
        ) : null}
        <LocateButton camera={camera} />
      </View>
      <Alert title={t('personalAssets:configuration.input-texts.location-description')} />
      <SaveButton
        disabled={pin === stored && timezone === personalChargerTimezone}
        isLoading={isLoading}
        onPress={() => saveAndGoBack(() => update({ id, payload: { location, timezone: timezone ?? undefined } }))}
      />
    </SettingsPage>
  );
};
