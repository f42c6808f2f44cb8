/*
 * Checks that the map gets the right provider and draws its pins, and that the position is still
 * told after the user closed the question for permission.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import NativeMap, { Marker } from 'react-native-maps';

import { geolocation } from '@/platform/geolocation/geolocation';

import { CLOSED, leave } from '../fakes/map';
import { until } from '../harness/user';

test('the map shows pins; without a key iOS takes the system’s own map', async () => {
  const { props } = await until(() => screen.UNSAFE_getByType(NativeMap));
  expect(props.provider).toBe(Platform.OS === 'android' ? 'google' : undefined);
  // Nothing native reports that the map is ready, so the event is sent by hand before the pins are
  // awaited.
  fireEvent(screen.getByTestId(props.testID), 'mapReady', { nativeEvent: {} });
  await until(() => screen.UNSAFE_getAllByType(Marker));
});

test('the phone tells its position, even if the user has merely closed its question before', async () => {
  // Changes the shared fake in place, so the later call sees the closed question.
  Object.assign(leave, CLOSED);
  expect(await geolocation.currentPosition()).toEqual({ position: { latitude: 52.52, longitude: 13.405 } });
});
