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
