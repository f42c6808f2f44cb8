import { phone } from '../harness/phone';

phone.fakeExpoModule('ExpoCamera', {
  getCameraPermissionsAsync: async () => ({ granted: true }),
});
