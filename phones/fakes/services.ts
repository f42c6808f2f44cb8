import { phone } from '../harness/phone';

phone.fakeModule('BugsnagReactNative', {
  configure: () => ({ apiKey: process.env.EXPO_PUBLIC_BUGSNAG_API_KEY }),
  getPayloadInfoAsync: async () => ({}),
});
phone.fakeModule('BugsnagReactNativeEmitter');
// Without this function the crash reporter believes that a remote debugger is running.
Object.assign(globalThis, { nativeCallSyncHook() {} });

phone.fakeModule('OneSignal', { getPushSubscriptionId: async () => 'subscription 1' });
phone.fakeModule('RNGoogleSignin', { getConstants: () => ({}) });
