import { phone } from '../harness/phone';

phone.fakeModule('RNMapsAirModule');

phone.fakeExpoModule('ExpoLocation', {
  requestForegroundPermissionsAsync: async () => ({ granted: true }),
  getForegroundPermissionsAsync: async () => ({ granted: true }),
  getCurrentPositionAsync: async () => ({ coords: { latitude: 52.52, longitude: 13.405 } }),
});
