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

// These ports need services of a phone, so their browser versions are used here.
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

// The phone's network monitor. A test reports the network by the function in `lastCall`.
jest.mock('@/platform/reachability/onReachabilityChange', () => ({ onReachabilityChange: jest.fn() }));

// The system's web view. A test plays its events by `fireEvent(view, 'message', …)`.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

// Nothing is laid out here, so no view would ever learn its place.
jest.mock('@/design_system/components/select/measureOnScreen', () => ({
  measureOnScreen: (_view: unknown, onMeasured: (box: object) => void) =>
    onMeasured({ x: 0, y: 0, width: 300, height: 44 }),
}));

// Outside of phones and browsers, the real sheet's animations look for native modules.
jest.mock('@gorhom/bottom-sheet', () => ({
  __esModule: true,
  ...jest.requireActual<object>('@gorhom/bottom-sheet/mock'),
}));
