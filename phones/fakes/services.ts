import brand from '@brand/app.json';

import { phone } from '../harness/phone';

phone.fakeModule('BugsnagReactNative', {
  configure: () => ({ apiKey: process.env.EXPO_PUBLIC_BUGSNAG_API_KEY }),
  getPayloadInfoAsync: async () => ({}),
});
phone.fakeModule('BugsnagReactNativeEmitter');
// Else the crash reporter takes this for a remote debugger.
Object.assign(globalThis, { nativeCallSyncHook() {} });

phone.fakeModule('OneSignal', { getPushSubscriptionId: async () => 'subscription 1' });
phone.fakeModule('RNGoogleSignin', { getConstants: () => ({}) });
phone.fakeModule('A0Auth0', {
  getBundleIdentifier: async () => brand.id,
  webAuth: async () => ({ idToken: 'id', accessToken: 'access', tokenType: 'Bearer', expiresAt: 0 }),
});
phone.fakeModule('StripeSdk', {
  getConstants: () => ({ API_VERSIONS: {} }),
  handleURLCallback: async () => false,
  confirmPlatformPay: async () => ({ paymentIntent: { status: 'Succeeded' } }),
  retrievePaymentIntent: async () => ({ paymentIntent: { status: 'Processing' } }),
});
