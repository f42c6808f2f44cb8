import { requestForegroundPermissionsAsync, watchPositionAsync } from 'expo-location';

export interface Position {
  latitude: number;
  longitude: number;
}

/** Tells where the device is, now and whenever it has moved; asks its user for leave. Tells nothing when refused. */
export const watchPosition = (listener: (position: Position) => void): (() => void) => {
  let isOver = false;
  let stop = () => undefined as void;
  const start = async () => {
    const { granted } = await requestForegroundPermissionsAsync();
    if (!granted || isOver) return;
    const watch = await watchPositionAsync({}, ({ coords: { latitude, longitude } }) =>
      listener({ latitude, longitude }),
    );
    stop = () => watch.remove();
    if (isOver) stop();
  };
  // A device without any way to find itself.
  start().catch(() => undefined);
  return () => {
    isOver = true;
    stop();
  };
};
