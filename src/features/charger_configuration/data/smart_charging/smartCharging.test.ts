import type { Currency, SmartChargingConfiguration } from '@/backend_client';

import type { Edited, SmartCharger } from './Edited';
import {
  formDefaults,
  getPriceThreshholdDefault,
  getTargetChargeMinMaxValues,
  storedWindowPrices,
} from './formDefaults';
import { formSchemaOf } from './formSchemas';
import { generateSubmitPayload } from './generateSubmitPayload';
import { initialSelection } from './initialSelection';
import type { SmartChargingFormValues } from './SmartChargingFormValues';

const EURO = { sign: '€', minorUnitSign: 'ct', minorUnitDecimal: 2, minorUnitPrecision: 1 } as Currency;
const offers: SmartCharger['allowed_smart_charging_modes'] = [
  { mode: 'schedule' },
  { mode: 'solar', defaults: { max_current_from_grid_a: 6, solar_stable_time_sec: '120' } },
  { mode: 'nord-pool-dayahead-prices', defaults: { locations: [{ key: 4, label: 'North' }] } },
  { mode: 'agile-octopus', dynamic_tariffs: [{ key: '7', label: 'Agile' }] },
  { mode: 'octopus-go', off_peak_tariffs: [{ key: 7, label: 'Go' }] },
];
const editing = (mode: Edited['mode'], charger: SmartCharger = {}): Edited => ({
  mode,
  personalCharger: { allowed_smart_charging_modes: offers, isElectricityCostTrackingAvailable: true, ...charger },
});

/** What goes out when the form is opened, changed so, and saved. */
const saved = (edited: Edited, changes: SmartChargingFormValues = {}, currency: Currency | null = EURO): unknown =>
  JSON.parse(
    JSON.stringify(
      generateSubmitPayload({
        mode: edited.mode,
        data: { ...formDefaults(edited, currency ?? undefined), ...changes },
        profileCurrency: currency ?? undefined,
        chargetMinMaxValue: getTargetChargeMinMaxValues(edited),
        storedPrices: storedWindowPrices(edited),
        priceThreshold: getPriceThreshholdDefault(edited, { min: 0, max: 1 }),
      }),
    ),
  );

const SOLAR = { max_current_from_grid_a: '6', solar_stable_time_sec: '120' };

test.each<[Edited['mode'], SmartChargingConfiguration]>([
  ['schedule', { start_time: '23:00', end_time: '05:00', target_charge: null, use_solar: false }],
  ['solar', SOLAR],
  [
    'nord-pool-dayahead-prices',
    { location: '4', target_charge: { min_kwh: 25, max_kwh: 25, departure_time: '08:00' }, use_solar: false },
  ],
  ['agile-octopus', { max_price: 0.12, target_charge: null, use_solar: false }],
  ['octopus-go', { target_charge: null }],
])('%s, with nothing stored', (mode, fields) => {
  expect(saved(editing(mode), {}, null)).toEqual({ smart_charging: { enabled: true, mode, ...fields } });
});

test.each<[Edited['mode'], SmartChargingConfiguration, number | undefined]>([
  [
    'schedule',
    { start_time: '07:30', end_time: '19:00', target_charge: { min_kwh: 30, max_kwh: 80 }, use_solar: true, ...SOLAR },
    undefined,
  ],
  ['solar', { max_current_from_grid_a: '0', solar_stable_time_sec: '600' }, undefined],
  [
    'agile-octopus',
    { max_price: 0.3, target_charge: { min_kwh: 5, max_kwh: 60, departure_time: '06:30' }, use_solar: false },
    7,
  ],
  ['octopus-go', { target_charge: { min_kwh: 20, max_kwh: 60 } }, 7],
])('a stored %s is saved again as it is', (mode, fields, dynamic_rates_integration_id) => {
  const smart_charging = { enabled: true, mode, ...fields };
  const edited = editing(mode, { smart_charging: { ...smart_charging, dynamic_rates_integration_id } });
  expect(saved(edited, {}, null)).toEqual({ smart_charging, dynamic_rates_integration_id });
});

test.each<[SmartChargingConfiguration, [number, number], number]>([
  [{}, [0.05, 0.6], 0.12],
  [{}, [0.2, 0.6], 0.2],
  [{}, [0.05, 0.1], 0.1],
  [{ max_price: 0.9 }, [0.05, 0.6], 0.9],
])('with %j stored and the range %j, the price threshold is %f', (smart_charging, [min, max], threshold) => {
  expect(getPriceThreshholdDefault(editing('agile-octopus', { smart_charging }), { min, max })).toBe(threshold);
});

test.each(['agile-octopus', 'octopus-go'] as const)('%s needs a tariff, unless it is for one session', async (mode) => {
  const check = (edited: Edited) => formSchemaOf(edited).validate(formDefaults(edited, EURO));
  await expect(check(editing(mode))).rejects.toThrow('Required');
  await expect(check({ ...editing(mode), session: {} })).resolves.toBeDefined();
});

describe('electricity costs', () => {
  const windows = [
    { start_time: '19:00', end_time: '07:00', price: 0.1 },
    { start_time: '07:00', end_time: '19:00', price: 0.288 },
  ];
  const edited = editing('schedule', {
    smart_charging: { start_time: '07:00:00', end_time: '19:00' },
    track_electricity_cost: windows.map((window) => ({ ...window, start_time: `${window.start_time}:00` })),
  });

  test('are shown in cents and go out in euros', () => {
    expect(formDefaults(edited, EURO)).toMatchObject({ first_window_price: 10, second_window_price: 28.8 });
    expect(saved(edited, { first_window_price: '10,0' })).toMatchObject({ track_electricity_cost: windows });
  });

  test('keep the decimals that aren’t shown until another price is typed', () => {
    const fine = windows.map((window) => ({ ...window, price: 0.3247 }));
    const changed = { ...edited, personalCharger: { ...edited.personalCharger, track_electricity_cost: fine } };
    expect(formDefaults(changed, EURO)).toMatchObject({ second_window_price: 32.5 });
    expect(saved(changed, { with_target_charge: true })).toMatchObject({ track_electricity_cost: fine });
    expect(saved(changed, { second_window_price: '32.4' })).toMatchObject({
      track_electricity_cost: [fine[0], { ...fine[1], price: 0.324 }],
    });
  });

  test('are cleared by solar charging, and left alone without a currency', () => {
    expect(saved(edited, { with_solar: true })).toMatchObject({ track_electricity_cost: [] });
    expect(saved(edited, {}, null)).not.toHaveProperty('track_electricity_cost');
  });

  test.each<[SmartChargingFormValues, string | null]>([
    [{ first_window_price: '' }, 'First window price must be a number'],
    [{ second_window_price: '1x' }, 'Second window price must be a number'],
    [{ second_window_price: '9'.repeat(22) }, 'Second window price must be a number'],
    [{ first_window_price: 0 }, 'The number should be positive'],
    [{ first_window_price: '', with_solar: true }, null],
    [{ first_window_price: '', with_track_cost: false }, null],
  ])('%j: %s', async (changes, message) => {
    const checked = formSchemaOf(edited).validate({ ...formDefaults(edited, EURO), ...changes });
    expect(
      await checked.then(
        () => null,
        (error: Error) => error.message,
      ),
    ).toBe(message);
  });
});

test.each<[SmartChargingConfiguration, SmartChargingConfiguration | undefined, string]>([
  [{ enabled: false, mode: 'solar' }, undefined, 'disabled'],
  [{ enabled: true, mode: 'optimised_dynamic_pricing' }, undefined, 'disabled'],
  [{ enabled: true }, undefined, 'disabled'],
  [{ enabled: true, mode: 'solar' }, {}, 'solar'],
  [{ enabled: false, mode: 'solar' }, { enabled: true, mode: 'schedule' }, 'schedule'],
])('the charger has %j, the session %j: the screen opens on %s', (smart_charging, smartCharging, key) => {
  const { personalCharger } = editing('solar', { smart_charging });
  expect(initialSelection({ personalCharger, session: smartCharging && { smartCharging } })).toBe(key);
});
