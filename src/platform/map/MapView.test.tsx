import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { MapMarker } from './MapMarker';
import { MapView } from './MapView';
import type { MapLook } from './types';

jest.mock('react-native-maps', () => ({
  __esModule: true,
  default: 'NativeMap',
  Marker: 'Marker',
  Callout: 'Callout',
  Polygon: 'Polygon',
  PROVIDER_GOOGLE: 'google',
}));
jest.mock('@brand/app.json', () => ({ googleMapsApiKeys: { android: '', ios: '' } }));
jest.useFakeTimers();

const region = { latitude: 52.5, longitude: 13.4, latitudeDelta: 1, longitudeDelta: 1 };
const onRegionSettled = jest.fn();
const draw = (look: MapLook, imageUri = 'https://example.org/a.jpg') => {
  const callout = { imageUri, backgroundColor: '#fff', borderColor: '#000', borderRadius: 4 };
  render(
    <MapView testID="map" initialRegion={region} minZoom={3} maxZoom={20} {...{ look, onRegionSettled }}>
      <MapMarker {...region} anchor="bottom" label="Pin" callout={callout}>
        <View testID="pin" />
      </MapMarker>
    </MapView>,
  );
  return screen.getByTestId('map');
};
const drawn = (type: string) => screen.root.findAll((each) => each.type === type);

test('an iPhone without a key gets the system’s map, which tells of its first region', () => {
  const map = draw({ isDark: false, showsBusinesses: false });
  fireEvent(map, 'mapReady');
  expect(map.props.provider).toBeUndefined();
  expect(onRegionSettled).toHaveBeenCalledWith(region);
});

test('Android’s map, ready again after it was covered, gets new markers and tells of no region', () => {
  const map = draw({ isDark: false, showsBusinesses: false });
  fireEvent(map, 'mapReady');
  onRegionSettled.mockClear();
  const before = screen.getByTestId('pin');
  fireEvent(map, 'mapReady');
  expect(onRegionSettled).not.toHaveBeenCalled();
  expect(screen.getByTestId('pin')).not.toBe(before);
});

test('on the iPhone’s own map a pin’s tip is on its place, too', () => {
  draw({ isDark: false, showsBusinesses: false });
  fireEvent(screen.getByTestId('pin'), 'layout', { nativeEvent: { layout: { height: 42 } } });
  expect(drawn('Marker')[0]?.props.centerOffset).toEqual({ x: 0, y: -21 });
});

test('an outline takes the place of borders and points of interest, also in the dark', () => {
  const rules: { featureType: string }[] = draw({ isDark: true, showsBusinesses: true, outline: [region] }).props
    .customMapStyle;
  expect(drawn('Polygon')).toHaveLength(1);
  expect(rules.findLast(({ featureType }) => featureType.startsWith('poi'))).toMatchObject({
    featureType: 'poi',
    stylers: [{ visibility: 'off' }],
  });
});

test('a picture’s address can’t write into the callout’s page', () => {
  draw({ isDark: false, showsBusinesses: false }, 'a.jpg"><iframe src="https://example.org">');
  expect(drawn('WebView')[0]?.props.source.html).not.toContain('<iframe');
});
