import { DeviceEventEmitter } from 'react-native';

import { phone } from '../harness/phone';

phone.fakeModule('BleManager', {
  start: (_options: unknown, done: () => void) => done(),
  enableBluetooth: (done: () => void) => done(),
  checkState: () => phone.emit('bluetoothState', { state: 'on' }),
  onDidUpdateState: (listener: () => void) => DeviceEventEmitter.addListener('bluetoothState', listener),
});

phone.fakeModule('EspIdfProvisioning', { searchESPDevices: async (prefix: string) => [{ name: `${prefix}610604` }] });
