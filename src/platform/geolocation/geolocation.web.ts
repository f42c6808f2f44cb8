import { type Geolocation, type GeolocationErrorCode, POSITION_TIMEOUT, type PositionAnswer } from './types';

const FRESH = { timeout: POSITION_TIMEOUT, maximumAge: 0 };

const callbacks = (tell: (answer: PositionAnswer) => void): [PositionCallback, PositionErrorCallback] => [
  ({ coords: { latitude, longitude } }) => tell({ position: { latitude, longitude } }),
  ({ code }) => tell({ error: code as GeolocationErrorCode }),
];

const watches = new Set<number>();

/** One status for all watches: a browser never lets go of a status that it has handed out. */
let permission: Promise<PermissionStatus> | undefined;
const locationPermission = () => (permission ??= navigator.permissions.query({ name: 'geolocation' }));

export const geolocation: Geolocation = {
  watchPosition(listener) {
    let watch = 0;
    const start = () => {
      watch = navigator.geolocation.watchPosition(...callbacks(listener), FRESH);
      watches.add(watch);
    };
    const stop = () => {
      watches.delete(watch);
      navigator.geolocation.clearWatch(watch);
    };
    start();
    // A refusal has ended the browser's watch; when the user allows it in the address bar, a new one begins.
    const life = new AbortController();
    const restart = () => {
      stop();
      start();
    };
    locationPermission().then(
      (status) => life.signal.aborted || status.addEventListener('change', restart, life),
      () => undefined,
    );
    return () => {
      life.abort();
      stop();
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
