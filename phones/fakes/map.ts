import { requireNativeModule } from 'expo';

import { phone } from '../harness/phone';

phone.fakeModule('RNMapsAirModule');

// Expo's modules aren't among the others; the preset has an empty stand-in for each.
Object.assign(requireNativeModule('ExpoLocation'), {
  requestForegroundPermissionsAsync: async () => ({ granted: true }),
  getCurrentPositionAsync: async () => ({ coords: { latitude: 52.52, longitude: 13.405 } }),
});
