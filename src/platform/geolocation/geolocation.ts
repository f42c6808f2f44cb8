import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  type LocationObject,
  requestForegroundPermissionsAsync,
  watchPositionAsync,
} from 'expo-location';

import { onApplicationStateChange } from '../application_state/applicationState';
import { type Geolocation, GeolocationErrorCode, POSITION_TIMEOUT, type PositionAnswer } from './types';

const DENIED = { error: GeolocationErrorCode.PERMISSION_DENIED };
const UNAVAILABLE = { error: GeolocationErrorCode.POSITION_UNAVAILABLE };

const found = ({ coords: { latitude, longitude } }: LocationObject): PositionAnswer => ({
  position: { latitude, longitude },
});

/**
 * Asks only where the permission isn't granted yet: Android leaves the app for a moment at each request. Whether it may
 * still ask shows only by asking, as a dialog that was merely closed looks like a final no.
 */
const askIfOpen = async () => {
  const held = await getForegroundPermissionsAsync();
  return held.granted ? held : requestForegroundPermissionsAsync();
};

let asking: ReturnType<typeof askIfOpen> | undefined;
/** Calls that come while the dialog is open share its answer: Android would ask the same once more. */
const askPermission = () => (asking ??= askIfOpen().finally(() => (asking = undefined)));

export const geolocation: Geolocation = {
  watchPosition(listener) {
    let isOver = false;
    let isStarting = false;
    let hasFailed = false;
    let watch: { remove: () => void } | undefined;
    const tell = (answer: PositionAnswer) => {
      if (!isOver) listener(answer);
    };
    const start = async (mayAsk: boolean) => {
      if (isStarting || (watch && !hasFailed)) return;
      isStarting = true;
      hasFailed = false;
      watch?.remove();
      watch = undefined;
      try {
        const { granted } = await (mayAsk ? askPermission : getForegroundPermissionsAsync)();
        if (!granted) return tell(DENIED);
        // Android offers to switch its location services on.
        const options = { accuracy: Accuracy.Balanced, mayShowUserSettingsDialog: mayAsk };
        watch = await watchPositionAsync(
          options,
          (location) => tell(found(location)),
          // So iOS ends a watch, for example when its location services are off.
          () => {
            hasFailed = true;
            tell(UNAVAILABLE);
          },
        );
        if (isOver) watch.remove();
      } catch {
        tell(UNAVAILABLE);
      } finally {
        isStarting = false;
      }
    };
    void start(true);
    // A user who has refused can still allow it in the system's settings. On return, also from the refused dialog, they
    // aren't asked again.
    const stopListening = onApplicationStateChange((state) => void (state === 'active' && start(false)));
    return () => {
      isOver = true;
      stopListening();
      watch?.remove();
    };
  },

  async currentPosition(mayAsk = true) {
    let timer: ReturnType<typeof setTimeout> | undefined;
    try {
      if (!(await (mayAsk ? askPermission : getForegroundPermissionsAsync)()).granted) return DENIED;
      const late = new Promise<PositionAnswer>((resolve) => {
        timer = setTimeout(() => resolve({ error: GeolocationErrorCode.TIMEOUT }), POSITION_TIMEOUT);
      });
      // Android offers to switch its location services on.
      const options = { accuracy: Accuracy.High, mayShowUserSettingsDialog: mayAsk };
      return await Promise.race([getCurrentPositionAsync(options).then(found), late]);
    } catch {
      return UNAVAILABLE;
    } finally {
      clearTimeout(timer);
    }
  },
};
