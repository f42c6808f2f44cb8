import type { Tariff } from '@/backend_client';

import { offPeakPlan } from './offPeakPlan';

const tariff = {
  optimisedTariffStart: '22:00',
  optimisedTariffEnd: '06:00',
  priceForEnergyAtDay: 0.4,
  priceForEnergyAtNight: 0.2,
  defaultTopUpKwh: 40,
} as Tariff;
const at = (time: string) => new Date(`2026-03-04T${time}`);

test('nothing starts before there is an amount to charge', () => {
  const canStart = (defaultTopUpKwh?: number, targetCharge?: number) =>
    offPeakPlan({ ...tariff, defaultTopUpKwh }, { chargeByTime: at('06:00'), power: 11, targetCharge }, at('12:00'))
      .canStart;
  expect([canStart(), canStart(undefined, 5), canStart(40)]).toEqual([false, true, true]);
});

test.each([
  [
    'all of it is cheap',
    '12:00',
    '06:00',
    { power: 11, targetCharge: 50 },
    { isAvailable: true, optimizedPrice: 10, boostPrice: 20 },
  ],
  [
    'the night is too short',
    '12:00',
    '06:00',
    { power: 3.7, targetCharge: 50 },
    { isAvailable: true, optimizedPrice: expect.closeTo(14.08), boostPrice: 20 },
  ],
  [
    'the tariff’s target is more than the time allows',
    '20:00',
    '23:00',
    { power: 7.4 },
    { maxKwh: 22, targetCharge: 22 },
  ],
  [
    'before the cheap hours',
    '20:00',
    '21:00',
    { power: 11 },
    { isAvailable: false, optimizedPrice: 4.4, boostPrice: 4.4 },
  ],
  ['after them', '20:00', '07:00', { power: 11 }, { isAvailable: false }],
  ['after midnight', '02:00', '05:00', { power: 11 }, { isAvailable: false }],
  ['this very minute is a day away', '20:00', '20:00', { power: 1 }, { maxKwh: 24 }],
])('%s', (_, now, by, wish, plan) => {
  expect(offPeakPlan(tariff, { chargeByTime: at(by), ...wish }, at(now))).toMatchObject(plan);
});
