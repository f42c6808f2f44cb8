jest.mock('react-native-mmkv', () => ({
  createMMKV: () => {
    const map = new Map<string, unknown>();
    return {
      getString: (k: string) => map.get(k),
      set: (k: string, v: unknown) => map.set(k, v),
      remove: (k: string) => map.delete(k),
      clearAll: () => map.clear(),
      getAllKeys: () => [...map.keys()],
    };
  },
}));
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual<{ default: object }>('react-native-safe-area-context/jest/mock').default,
);

// Ports over services that live in the phone: here, the browser's twins stand in.
jest.mock('@/platform/identity/auth0Identity', () => jest.requireActual('@/platform/identity/auth0Identity.web'));
jest.mock('@/platform/identity/googleIdentity', () => jest.requireActual('@/platform/identity/googleIdentity.web'));
jest.mock('@/platform/payment_sheet/paymentSheet', () =>
  jest.requireActual('@/platform/payment_sheet/paymentSheet.web'),
);
jest.mock('@/platform/wallet_button/WalletButton', () =>
  jest.requireActual('@/platform/wallet_button/WalletButton.web'),
);
jest.mock('@/platform/push_notifications/pushClient', () =>
  jest.requireActual('@/platform/push_notifications/pushClient.web'),
);
jest.mock('@/platform/push_notifications/pushUser', () =>
  jest.requireActual('@/platform/push_notifications/pushUser.web'),
);

// The network monitor is the phone's. A test speaks for it by the `lastCall`.
jest.mock('@/platform/reachability/onReachabilityChange', () => ({ onReachabilityChange: jest.fn() }));

// The system's own web view: a test tells what happens in it, by `fireEvent(view, 'message', …)`.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

// Nothing is laid out here, so no view would ever learn where it is.
jest.mock('@/design_system/components/select/measureOnScreen', () => ({
  measureOnScreen: (_view: unknown, onMeasured: (box: object) => void) =>
    onMeasured({ x: 0, y: 0, width: 300, height: 44 }),
}));

// Outside a phone and a browser the real sheet's animations look for native modules.
jest.mock('@gorhom/bottom-sheet', () => ({
  __esModule: true,
  ...jest.requireActual<object>('@gorhom/bottom-sheet/mock'),
}));
