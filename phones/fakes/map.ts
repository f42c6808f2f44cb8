import { phone } from '../harness/phone';

phone.fakeModule('RNMapsAirModule');
// Whatever the brand has, here is no key.
jest.mock('@brand/app.json', () => ({
  ...jest.requireActual<object>('@brand/app.json'),
  googleMapsApiKeys: { android: '', ios: '' },
}));

/** Android holds a question that was merely closed for a final no, until it is asked again. */
export const CLOSED = { granted: false, canAskAgain: false };
export const leave = { granted: true, canAskAgain: true };

phone.fakeExpoModule('ExpoLocation', {
  // Its user now says yes.
  requestForegroundPermissionsAsync: async () => Object.assign(leave, { granted: true, canAskAgain: true }),
  getForegroundPermissionsAsync: async () => ({ ...leave }),
  getCurrentPositionAsync: async () => ({ coords: { latitude: 52.52, longitude: 13.405 } }),
});
