/*
 * Checks that Wi-Fi setup needs both a prefix and a pop: null in either, null settings or no
 * charger gives false.
 */
import { isWifiSetupSupported } from './isWifiSetupSupported';

test.each([
  [{ prefix: 'CHD', pop: 'secret' }, true],
  [{ prefix: 'CHD', pop: null }, false],
  [{ prefix: null, pop: 'secret' }, false],
  [null, false],
])('with the settings %j: %s', (ble_provisioning_settings, expected) => {
  expect(isWifiSetupSupported({ ble_provisioning_settings })).toBe(expected);
});

test('without a charger there is nothing to set up', () => {
  expect(isWifiSetupSupported(undefined)).toBe(false);
});
