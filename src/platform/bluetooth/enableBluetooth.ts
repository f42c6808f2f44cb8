import BleManager from 'react-native-ble-manager';

import { insistOnAndroidPermissions } from './requestAndroidPermissions';

/** Has Android offer to switch Bluetooth on; `watchAdapter` tells the outcome. iOS knows no such question. */
export const enableBluetooth = async (): Promise<void> => {
  await insistOnAndroidPermissions();
  await BleManager.enableBluetooth().catch(() => undefined);
};
