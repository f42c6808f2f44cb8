import BleManager from 'react-native-ble-manager';

import { BluetoothState, type WatchAdapter } from './types';

let started: Promise<void> | undefined;

/** Once only: each start adds a listener to Android's broadcasts, and on iOS a manager that knows no state yet. */
const start = (): Promise<void> =>
  (started ??= BleManager.start({ showAlert: false }).catch((error: unknown) => {
    started = undefined;
    throw error;
  }));

export const watchAdapter: WatchAdapter = (listener) => {
  let isOver = false;
  const tell = (state: string) => {
    if (!isOver) listener(state);
  };
  const updates = BleManager.onDidUpdateState(({ state }) => tell(state));
  start()
    // The answer comes as an update.
    .then(() => BleManager.checkState())
    .catch(() => tell(BluetoothState.Off));
  return () => {
    isOver = true;
    updates.remove();
  };
};
