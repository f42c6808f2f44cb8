import { t } from '@/app/localisation/texts';
import type { PersonalTariff } from '@/backend_client';

import { personalTariffRows } from './personalTariffRows';
import { calculateCombinedPricingPeriods, formatTimePeriod, isOffPeakPeriod } from './timePeriods';

const period = (start: string, end: string, price: number) => ({ start, end, price });

test.each([
  ['23:30', period('22:00', '06:00', 0.1), true],
  ['22:00', period('22:00', '06:00', 0.1), true],
  ['06:00', period('22:00', '06:00', 0.1), false],
  ['23:30', period('22:00', '06:00', 0.2), false],
  ['12:00', period('08:00', '08:00', 0.1), true],
  ['23:30', period('22:00', 'dawn', 0.1), false],
])('at %s, %j is off-peak below 0.2: %s', (time, only, expected) => {
  expect(isOffPeakPeriod([only], 0.2, new Date(`2026-03-02T${time}:00`))).toBe(expected);
});

test('cheap hours that touch are one, over midnight too', () => {
  const day = [
    period('00:00', '02:00', 0.1),
    period('02:00', '05:00', 0.1),
    period('05:00', '13:00', 0.4),
    period('13:00', '14:00', 0.1),
    period('14:00', '22:00', 0.4),
    period('22:00', '00:00', 0.1),
  ];
  const written = calculateCombinedPricingPeriods(day, 0.2).map((each) =>
    formatTimePeriod({ ...each, formatTime: (time) => time }),
  );
  expect(written).toEqual(['13:00:00 - 14:00:00', '22:00:00 - 05:00:00']);
});

const level = (peakPowerUpToKw: number) => ({ peakPowerUpToKw, regularPricePerMinute: 1, excessUsePricePerMin: '2' });

test.each<[PersonalTariff['type'], PersonalTariff['pricing'], string[]]>([
  [
    'duration+energy',
    {
      connectionFee: 1,
      idleFeePerMinute: 0,
      idleFeeGracePeriodMinutes: 15,
      pricePerPeriod: 2,
      pricePerKwh: 3,
      minPrice: 4,
    },
    [
      'Connection fee: €1',
      'Idle fee grace period 15 min',
      'Duration fee per 1 min: €2',
      'Fee per kWh: €3*',
      'Min. price: €4',
    ],
  ],
  [
    'duration+energy time of day',
    { pricePeriodInMinutes: 5, dayPricePerPeriod: 1, nightPricePerKwh: 2 },
    ['Day', 'Duration fee per 5 min: €1', 'Night', 'Fee per kWh: €2*'],
  ],
  [
    'optimised',
    {
      priceForEnergyAtDay: 2,
      priceForEnergyAtNight: 1,
      offPeakHoursLabel: 'Owl',
      optimisedTariffStart: '23:00:00',
      optimisedTariffEnd: '06:00:00',
    },
    ['Day (06:00 - 23:00)', 'Fee per kWh €2*', 'Owl (23:00 - 06:00)', 'Fee per kWh €1*'],
  ],
  ['optimised', { priceForEnergyAtDay: 2, optimisedTariffStart: '23:00' }, ['Day', 'Fee per kWh €2*']],
  [
    'standard',
    {
      pricePerKwh: 9,
      pricePeriodInMinutes: 10,
      multiIdleFee: [{ feePerUnit: 1 }],
      multiPricePerDuration: [{ feePerUnit: 2, lastUnit: 6 }],
      multiPricePerKwh: [{ feePerKwh: 3 }],
    },
    ['Idle fee per 10 min: €1', 'Duration fee per 10 min: €2', '(only for the first 60 min)', 'Fee per kWh: €3*'],
  ],
  [
    'peak power levels',
    { regularUsePeriod: 60, peakPowerLevels: [level(3.7), level(11)] },
    [
      'Up to 3.70 kW peak',
      'Regular price €1 / min',
      'Price after 60 minutes €2 / min',
      'Above 3.70 kW peak',
      'Regular price €1 / min',
      'Price after 60 minutes €2 / min',
    ],
  ],
  [
    'peak power levels',
    { regularUsePeriod: 60, peakPowerLevels: [level(11)] },
    ['Regular price €1 / min', 'Price after 60 minutes €2 / min'],
  ],
  [
    'power levels',
    {
      averagePowerLevels: [
        { averagePowerUpToKw: '7', pricePerMinute: '1' },
        { averagePowerUpToKw: 22, pricePerMinute: 2 },
      ],
    },
    ['Up to 7.00 kW €1 / min', 'Above 7.00 kW €2 / min'],
  ],
  ['power levels', { averagePowerLevels: [{ averagePowerUpToKw: '', pricePerMinute: 1 }] }, ['Duration fee: €1 / min']],
])('the rows of a tariff of type %s', (type, pricing, expected) => {
  const rows = personalTariffRows({ type, pricing } as PersonalTariff, {
    t,
    hasAllowance: true,
    price: (amount, unit = '') => `€${amount}${unit}`,
  });
  expect(rows.map(({ header, text }) => (text ? `${header} ${text}` : header))).toEqual(expected);
});
