jest.mock('react-native-mmkv', () => ({
  createMMKV: () => {
    const map = new Map<string, unknown>();
    return {
      getString: (k: string) => map.get(k),
      set: (k: string, v: unknown) => map.set(k, v),
      remove: (k: string) => map.delete(k),
    };
  },
}));
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual<{ default: object }>('react-native-safe-area-context/jest/mock').default,
);
