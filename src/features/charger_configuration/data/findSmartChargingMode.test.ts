/*
 * Checks which modes are listed, in which order and under which label. Each option is flattened to
 * `key: label`, so one comparison covers all three; the expected labels are the English texts.
 */
import type { AllowedSmartChargingMode, SmartChargingConfiguration } from '@/backend_client';

import { findSmartChargingMode } from './findSmartChargingMode';

const tariffs = [{ key: 1, label: 'A tariff' }];
const found = (modes: AllowedSmartChargingMode[] | undefined, current?: SmartChargingConfiguration) =>
  findSmartChargingMode({ allowed_smart_charging_modes: modes, smart_charging: current }).map(
    ({ key, label }) => `${key}: ${label}`,
  );

// The last two rows show the tariff rule: an offer without tariffs drops out unless the charger is
// set to that mode, even with `enabled: false`, and is then labelled by the mode instead of the
// tariffs.
test.each<[string, AllowedSmartChargingMode[] | undefined, SmartChargingConfiguration | undefined, string[]]>([
  ['none', undefined, undefined, []],
  [
    'in the backend’s order',
    [{ mode: 'solar' }, { mode: 'schedule' }],
    undefined,
    ['solar: Solar', 'schedule: Scheduled'],
  ],
  [
    'with tariffs',
    [{ mode: 'agile-octopus', dynamic_tariffs: tariffs }],
    undefined,
    ['agile-octopus: Dynamic tariffs'],
  ],
  ['with tariffs', [{ mode: 'octopus-go', off_peak_tariffs: tariffs }], undefined, ['octopus-go: Off-peak tariffs']],
  ['without tariffs', [{ mode: 'agile-octopus', dynamic_tariffs: [] }], { mode: 'schedule' }, []],
  [
    'without tariffs, but in use',
    [{ mode: 'agile-octopus' }, { mode: 'octopus-go' }],
    { enabled: false, mode: 'agile-octopus' },
    ['agile-octopus: Agile Octopus'],
  ],
])('modes on offer: %s', (_, modes, current, expected) => {
  expect(found(modes, current)).toEqual(['disabled: Off', ...expected]);
});

test('a mode that a newer backend offers is listed by its own name', () => {
  // Without a translation the mode's key doubles as its label.
  expect(found([{ mode: 'moonlight' as AllowedSmartChargingMode['mode'] }])).toEqual([
    'disabled: Off',
    'moonlight: moonlight',
  ]);
});
