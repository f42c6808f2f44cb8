import { phone } from '../harness/phone';

// The system reports links and its back button by events.
jest.unmock('react-native/Libraries/Linking/Linking');
for (const name of ['IntentAndroid', 'LinkingManager']) {
  phone.fakeModule(name, { getInitialURL: async () => null, canOpenURL: async () => true });
}
phone.fakeModule('DeviceEventManager');

// Without an application state the app never opens its socket.
jest.unmock('react-native/Libraries/AppState/AppState');
phone.fakeModule('AppState', { getConstants: () => ({ initialAppState: 'active' }) });

phone.fakeModule('RNCWebViewModule');

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual<{ default: object }>('react-native-safe-area-context/jest/mock').default,
);
// The key-value store has a fake of its own for Jest, but loads this package first.
jest.mock('react-native-nitro-modules', () => ({ NitroModules: {} }));
