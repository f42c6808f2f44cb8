import BleManager from 'react-native-ble-manager';

import { BluetoothState, type WatchAdapter } from './types';

export const watchAdapter: WatchAdapter = (listener) => {
  let isOver = false;
  const tell = (state: string) => {
    if (!isOver) listener(state);
  };
  const updates = BleManager.onDidUpdateState(({ state }) => tell(state));
  BleManager.start({ showAlert: false })
    // It answers as an update.
    .then(() => BleManager.checkState())
    .catch(() => tell(BluetoothState.Off));
  return () => {
    isOver = true;
    updates.remove();
  };
};
