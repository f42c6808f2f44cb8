import { phone } from '../harness/phone';

phone.fakeModule('RNMapsAirModule');
// Whatever the brand has, here is no key.
jest.mock('@brand/app.json', () => ({
  ...jest.requireActual<object>('@brand/app.json'),
  googleMapsApiKeys: { android: '', ios: '' },
}));

phone.fakeExpoModule('ExpoLocation', {
  requestForegroundPermissionsAsync: async () => ({ granted: true }),
  getForegroundPermissionsAsync: async () => ({ granted: true }),
  getCurrentPositionAsync: async () => ({ coords: { latitude: 52.52, longitude: 13.405 } }),
});
