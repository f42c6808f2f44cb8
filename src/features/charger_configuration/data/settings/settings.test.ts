/*
 * Checks the small rules behind the charger's settings: the currents to choose from, PINs, fuse
 * limits and the list of settings itself. All are plain functions, so each table pairs inputs with
 * results.
 */
import type { PersonalChargePoint } from '@/backend_client';

import { homeChargers } from '../../../../../local_backend/seeds/homeChargers';
import { generateCurrentOptions } from './generateCurrentOptions';
import { ownersSettings } from './ownersSettings';
import { numericPinRule, pinToSend } from './pinRule';
import { readFuseLimit } from './powerValues';

// From 6 to 7.5 there are floor(7.5 - 6 + 1) = 2 steps, 6 and 7. A missing lowest current must not
// read as 0, which would offer 0 A to 8 A.
test.each([
  ['8', 6, ['6 A', '7 A', '8 A']],
  [7.5, 6, ['6 A', '7 A']],
  [8, 10, []],
  [undefined, 6, []],
  [8, null, []],
])('currents up to %s from %s', (highest, lowest, labels) => {
  expect(generateCurrentOptions(highest, lowest).map(({ label }) => label)).toEqual(labels);
});

test.each([
  ['123', true, false],
  ['1234', false, true],
  ['12345', false, false],
  ['1'.repeat(16), true, true],
  ['1'.repeat(17), true, false],
  ['12e4', false, false],
])('the PIN %s, long ones allowed: %s', (pin, isLong, isValid) => {
  // `12e4` has the right length and is a number to JavaScript, so only the digits rule refuses it.
  expect(numericPinRule(isLong).isValidSync(pin)).toBe(isValid);
});

test('no PIN is rounded', () => {
  // Sixteen nines exceed the largest safe integer, 9007199254740991, and stay text.
  expect(['0471', '9999999999999999'].map(pinToSend)).toEqual([471, '9999999999999999']);
});

test('a fuse limit is a number of amperes or refused', () => {
  expect(['', '35', '31,5', '35 A', '-1', '1e3'].map(readFuseLimit)).toEqual([
    0,
    35,
    31.5,
    undefined,
    undefined,
    undefined,
  ]);
});

test.each<[object, string[]]>([
  [{ location_id: 1 }, ['location']],
  [{ smart_charging_enabled: false }, ['smartCharging', 'power']],
  [{ evses: [{ tariff: { type: 'optimised dynamic pricing' } }] }, ['smartCharging']],
  [{ isExternallyManaged: true }, ['smartCharging', 'power', 'authorization', 'pin']],
  [{ isExternallyManaged: 'true', evses: [] }, []],
  [{ is_light_intensity_supported: false, ble_provisioning_settings: null }, ['led', 'wifi']],
])('a charger with %j hides %j', (changes, hidden) => {
  const charger = homeChargers()[0]?.record as PersonalChargePoint;
  const shown = ownersSettings({ ...charger, ...changes }, true);
  // Lists what the unchanged seed charger shows and the changed one doesn't, so a row can only
  // name settings that the seed offers.
  expect(ownersSettings(charger, true).filter((setting) => !shown.includes(setting))).toEqual(hidden);
});
