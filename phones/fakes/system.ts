import { phone } from '../harness/phone';

// Links and the back button come as events of the system.
jest.unmock('react-native/Libraries/Linking/Linking');
for (const name of ['IntentAndroid', 'LinkingManager']) {
  phone.fakeModule(name, { getInitialURL: async () => null, canOpenURL: async () => true });
}
phone.fakeModule('DeviceEventManager');

// Without a state the app never opens its socket.
jest.unmock('react-native/Libraries/AppState/AppState');
phone.fakeModule('AppState', { getConstants: () => ({ initialAppState: 'active' }) });

phone.fakeModule('RNCWebViewModule');

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual<{ default: object }>('react-native-safe-area-context/jest/mock').default,
);
// The key-value store brings a stand-in of its own for Jest, but loads this first.
jest.mock('react-native-nitro-modules', () => ({ NitroModules: {} }));
