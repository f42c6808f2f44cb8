import { type Geolocation, type GeolocationErrorCode, POSITION_TIMEOUT, type PositionAnswer } from './types';

const FRESH = { timeout: POSITION_TIMEOUT, maximumAge: 0 };

const callbacks = (tell: (answer: PositionAnswer) => void): [PositionCallback, PositionErrorCallback] => [
  ({ coords: { latitude, longitude } }) => tell({ position: { latitude, longitude } }),
  ({ code }) => tell({ error: code as GeolocationErrorCode }),
];

const watches = new Set<number>();

export const geolocation: Geolocation = {
  watchPosition(listener) {
    const watch = navigator.geolocation.watchPosition(...callbacks(listener), FRESH);
    watches.add(watch);
    return () => {
      watches.delete(watch);
      navigator.geolocation.clearWatch(watch);
    };
  },
  currentPosition: () =>
    new Promise((resolve) =>
      // Beside a running watch a browser brings no newer position until the device has moved.
      navigator.geolocation.getCurrentPosition(...callbacks(resolve), {
        ...FRESH,
        maximumAge: watches.size > 0 ? Infinity : 0,
        enableHighAccuracy: true,
      }),
    ),
};
