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

export const geolocation: Geolocation = {
  watchPosition(listener) {
    let isOver = false;
    let isStarting = false;
    let watch: { remove: () => void } | undefined;
    const tell = (answer: PositionAnswer) => {
      if (!isOver) listener(answer);
    };
    const start = async (permission: typeof getForegroundPermissionsAsync) => {
      if (watch || isStarting) return;
      isStarting = true;
      try {
        if (!(await permission()).granted) return tell(DENIED);
        watch = await watchPositionAsync({ accuracy: Accuracy.Balanced }, (location) => tell(found(location)));
        if (isOver) watch.remove();
      } catch {
        tell(UNAVAILABLE);
      } finally {
        isStarting = false;
      }
    };
    void start(requestForegroundPermissionsAsync);
    // Whoever has refused can still allow it in the system's settings; coming back, they aren't asked once more.
    const stopListening = onApplicationStateChange(
      (state) => void (state === 'active' && start(getForegroundPermissionsAsync)),
    );
    return () => {
      isOver = true;
      stopListening();
      watch?.remove();
    };
  },

  async currentPosition() {
    let timer: ReturnType<typeof setTimeout> | undefined;
    try {
      if (!(await requestForegroundPermissionsAsync()).granted) return DENIED;
      const late = new Promise<PositionAnswer>((resolve) => {
        timer = setTimeout(() => resolve({ error: GeolocationErrorCode.TIMEOUT }), POSITION_TIMEOUT);
      });
      return await Promise.race([getCurrentPositionAsync({ accuracy: Accuracy.High }).then(found), late]);
    } catch {
      return UNAVAILABLE;
    } finally {
      clearTimeout(timer);
    }
  },
};
