/*
 * Tries the app's Bluetooth modules against the phone's fake native part, and looks at both their
 * results and the native calls they made.
 */
import { enableBluetooth } from '@/platform/bluetooth/enableBluetooth';
import { provisioningClient } from '@/platform/bluetooth/provisioningClient';
import { watchAdapter } from '@/platform/bluetooth/watchAdapter';

import { phone } from '../harness/phone';
import { until } from '../harness/user';

test('Bluetooth tells that it is on, and finds a charger nearby', async () => {
  const listener = jest.fn();
  const stop = watchAdapter(listener);
  await until(() => expect(listener).toHaveBeenCalledWith('on'));
  stop();
  // Watches a second time and stops at once. The native manager must still have been started just
  // once, not once for each watcher.
  watchAdapter(listener)();
  expect(phone.callsOf('BleManager.start')).toHaveLength(1);
  // Searches by the beginning of the name. The signal is never aborted, so the search ends by
  // itself.
  expect(await provisioningClient.search('PROV_', new AbortController().signal)).toMatchObject([
    { name: 'PROV_610604' },
  ]);
});

test('the system is asked to switch Bluetooth on', async () => {
  await enableBluetooth();
  expect(phone.callsOf('BleManager.enableBluetooth')).toHaveLength(1);
});
