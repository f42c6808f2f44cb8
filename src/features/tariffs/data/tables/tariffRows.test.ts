import { t } from '@/app/localisation/texts';
import type { Tariff } from '@/backend_client';

import type { PricingRow, RowOrder } from './PricingRow';
import { tariffRows } from './tariffRows';

const written = ({ label, heading, header, note, text, lines }: PricingRow): string =>
  [label, heading, header, note, text, lines && `[${lines.map(written).join('; ')}]`].flat().filter(Boolean).join(' ');
const table = (tariff: Partial<Tariff>, order?: RowOrder) =>
  tariffRows(tariff as Tariff, {
    t,
    order,
    canUseChargingAllowance: true,
    formatTime: (time) => `${time}h`,
    price: (amount) => `€${amount}`,
  }).map(written);
const level = (kw: number) => ({ max_power_kw: String(kw), average_power_kw: kw - 1, price_per_minute: kw / 100 });

test.each<[string, Partial<Tariff>, RowOrder | undefined, string[]]>([
  [
    'free idling is a row, other fees of 0 are none',
    {
      priceType: 'duration+energy',
      connectionFee: 0,
      priceForEnergy: '0.00',
      priceForIdle: 0,
      idleFeeGracePeriodMinutes: 0,
      minPrice: null,
    },
    undefined,
    ['Idle fee per minute €0', 'Idle fee grace period 0 min'],
  ],
  [
    'the operator’s order, then the others',
    { priceType: 'duration+energy', connectionFee: 1, priceForDuration: 2, priceForEnergy: '0.5', minPrice: 3 },
    { priceForEnergy: 1, minPrice: 2 },
    ['Fee per kWh: €0.5*', 'Min. price: €3', 'Connection fee: €1', 'Duration fee per 1 min: €2'],
  ],
  [
    'day and night',
    {
      priceType: 'duration+energy time of day',
      priceForEnergyAtDay: 2,
      priceForIdleAtDay: 1,
      dayTariffStart: '07:00',
      priceForEnergyAtNight: 0,
    },
    { priceForIdleAtDay: 1 },
    ['Day (Starts at 07:00h) [Idle fee per minute €1; Fee per kWh: €2]'],
  ],
  [
    'the hours of the idle fee',
    { priceType: 'energy tou', priceForIdle: 1, dayTariffStart: '08:00', nightTariffStart: '20:00' },
    undefined,
    ['Idle fee per minute (From 08:00h to 20:00h) €1'],
  ],
  ['a flat rate of 0', { priceType: 'flat rate', priceForSession: 0 }, undefined, []],
  [
    'power levels',
    { priceType: 'power levels', powerLevels: [level(11), level(22)] },
    undefined,
    ['Up to 11.00 kW €0.11 / min', 'Above 10.00 kW €0.22 / min'],
  ],
  [
    'one power level',
    { priceType: 'power levels', powerLevels: [level(11)] },
    undefined,
    ['Price per minute: €0.11 / min'],
  ],
  ['no power levels', { priceType: 'peak power levels' }, undefined, []],
  [
    'peak levels keep their prices under an order',
    { priceType: 'peak power levels', regularUseMinutes: 60, powerLevels: [level(4), level(11), level(22)] },
    { abovePeakRegularPrice: 1, upToPeakRegularPrice: 3, upToPeakPriceAfterPeak: 2 },
    [
      'Above 11.00 kW peak [Regular price €0.22 / min; Price after 60 minutes €0 / min]',
      'Up to 4.00 kW peak [Price after 60 minutes €0 / min; Regular price €0.04 / min]',
      'Up to 11.00 kW peak [Price after 60 minutes €0 / min; Regular price €0.11 / min]',
    ],
  ],
  [
    'a duration fee with its cap',
    {
      priceType: 'standard',
      pricingPeriodInMinutes: 15,
      standardTariffDurationLastUnit: 4,
      standardTariffDurationFee: 1,
      standardTariffFeePerKwh: 2,
    },
    undefined,
    ['Fee per kWh: €2*', 'Duration fee per 15 min: (only for the first 60 min) €1'],
  ],
  [
    'a boost is never free',
    {
      priceType: 'optimised dynamic pricing',
      priceForEnergyWhenOptimized: 1,
      priceForEnergy: 2,
      priceForDuration: 3,
      durationFeeFrom: '08:00',
      durationFeeTo: '20:00',
    },
    undefined,
    ['OPTIMISED Fee per kWh €1*', 'BOOST fee per kWh: €2', 'Duration fee per 1 min: (from 08:00h to 20:00h only) €3'],
  ],
  [
    'peak hours are what off-peak leaves',
    {
      priceType: 'optimised',
      priceForEnergyAtDay: 2,
      priceForEnergyAtNight: 1,
      offPeakHoursLabel: 'Owl',
      optimisedTariffStart: '22:00',
      optimisedTariffEnd: '06:00',
    },
    undefined,
    ['Day (06:00h - 22:00h) [Fee per kWh €2*]', 'Owl (22:00h - 06:00h) [Fee per kWh €1*]'],
  ],
  ['a price type without a table', { priceType: 'agile streets', priceForEnergy: 1 }, undefined, []],
])('%s', (_, tariff, order, rows) => {
  expect(table(tariff, order)).toEqual(rows);
});
