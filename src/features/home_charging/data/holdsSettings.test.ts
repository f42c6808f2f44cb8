/*
 * Checks `holdsSettings` against one stored charger, with updates that match it exactly, loosely
 * or not at all.
 */
import type { PersonalChargePoint, PersonalChargePointUpdate } from '@/backend_client';

import { holdsSettings } from './holdsSettings';

const charger = {
  name: 'Garage',
  location: { latitude: 52.5, longitude: 13.25 },
  max_current_a: 16,
  smart_charging: { enabled: true, mode: 'agile-octopus', max_price: 0.2, dynamic_rates_integration_id: '7' },
  track_electricity_cost: [{ start_time: '22:00', end_time: '06:00', price: 0.2 }],
} as PersonalChargePoint;

// '52.50000000' equals 52.5 as a number. Null matches the minimum current, which isn't stored, but
// not the stored 16. The 7 is found inside `smart_charging`, and an empty price list differs in
// length from one entry.
test.each<[PersonalChargePointUpdate, boolean]>([
  [{ name: 'Garage', timezone: undefined }, true],
  [{ name: 'Carport' }, false],
  [{ location: { latitude: '52.50000000', longitude: '13.25000000' } }, true],
  [{ max_current_a: null }, false],
  [{ min_charging_current: null }, true],
  [{ smart_charging: { enabled: true, target_charge: null }, dynamic_rates_integration_id: 7 }, true],
  [{ smart_charging: { enabled: false } }, false],
  [{ track_electricity_cost: [] }, false],
  [{ old_pin: 1234, new_pin: 4321 }, false],
])('that a charger has %j is %j', (settings, isHeld) => {
  expect(holdsSettings(charger, settings)).toBe(isHeld);
});
