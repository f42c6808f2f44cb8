import { phone } from '../harness/phone';

phone.fakeModule('RNMapsAirModule');
// The app has no map keys here, whatever the brand has.
jest.mock('@brand/app.json', () => ({
  ...jest.requireActual<object>('@brand/app.json'),
  googleMapsApiKeys: { android: '', ios: '' },
}));

/** Android's answer when its question was merely closed. It looks like a final no, until the app asks again. */
export const CLOSED = { granted: false, canAskAgain: false };
export const leave = { granted: true, canAskAgain: true };

phone.fakeExpoModule('ExpoLocation', {
  // The user says yes this time.
  requestForegroundPermissionsAsync: async () => Object.assign(leave, { granted: true, canAskAgain: true }),
  getForegroundPermissionsAsync: async () => ({ ...leave }),
  getCurrentPositionAsync: async () => ({ coords: { latitude: 52.52, longitude: 13.405 } }),
});
