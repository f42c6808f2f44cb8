import type { Tariff } from '@/backend_client';
import { operators } from '../seeds/operators';
import { tariffs } from '../seeds/tariffs';
import { newSession } from '../world/newSession';
import type { Session } from '../world/Session';
import { countCosts } from './countCosts';

const WEDNESDAY = { day: '2027-03-03', time: '12:00', weekday: 'WEDNESDAY' } as const;
const NIGHT = { ...WEDNESDAY, time: '23:00' };

const begin = (isItsTariff: (tariff: Tariff) => boolean): Session => {
  const tariff = tariffs(0).find(isItsTariff);
  const operator = operators().find(({ country }) => country === tariff?.operatorCountry);
  if (!tariff || !operator) throw new Error('There is no such tariff.');
  const evse = { id: 1, identifier: '1' };
  const facts = { id: '1', userId: 1, evse, locationId: 1, tariff, operator, isPersonal: false, startedAt: '' };
  return newSession({ currencies: {} }, facts);
};

const idleFor = (priceType: string, minutes: number, local: typeof WEDNESDAY | typeof NIGHT = WEDNESDAY) => {
  const session = begin((tariff) => tariff.priceType === priceType);
  for (let seconds = 0; seconds < minutes * 60; seconds += 10) {
    session.record.idlePeriod = seconds + 10;
    countCosts(session, { seconds: 10, local, power: 0, energy: 0 });
  }
  return session.record;
};

test.each([
  ['standard_tod', 20, [0.5, 15, 0, 0]],
  ['standard_tod', 21, [0.5, 15, 1, 0.5]],
  ['standard_tod', 36, [0.5, 15, 16, 1]],
  ['standard', 31, [0.5, 15, 2, 1]],
  ['duration+energy', 245, [0.1, 1, 5, 0.5]],
] as const)('%s, idle for %d minutes: what the record names is what it counts', (priceType, minutes, figures) => {
  const record = idleFor(priceType, minutes);
  expect([
    record.idleFeePrice,
    record.idlePricingPeriodInMinutes,
    record.totalBillableIdleMinutes,
    record.totalIdlePrice,
  ]).toEqual(figures);
});

test('free hours count no minutes', () => {
  expect(idleFor('duration+energy', 300, NIGHT)).toMatchObject({ totalBillableIdleMinutes: 0, totalIdlePrice: 0 });
});

test.each([
  ['pricing based generic', true],
  ['standard_tod', true],
  ['peak power levels', false],
])('whether a driver is warned of idle fees under %s: %s', (priceType, isWarned) => {
  expect(begin((tariff) => tariff.priceType === priceType).record.idleFeeEligible).toBe(isWarned);
});

test.each([
  ['duration+energy', 2],
  ['flat rate', 0],
  ['free', 0],
])('under %s, 2 kWh take %d of the free ones', (priceType, drawn) => {
  const session = begin((tariff) => tariff.priceType === priceType);
  session.allowance = { total: 10, usage: {}, kind: 'ac', drawn: 0, saved: 0 };
  countCosts(session, { seconds: 600, local: WEDNESDAY, power: 12, energy: 2 });
  expect(session.allowance.drawn).toBe(drawn);
});

test('the parts of a bill add up to its sum', () => {
  const session = begin(({ id }) => id === 52);
  // £0.935 of energy beside a fee of £0.30.
  countCosts(session, { seconds: 30, local: WEDNESDAY, power: 170, energy: 0.935 / 0.66 });
  expect(session.record.pricingSection).toMatchObject({ connectionFee: 0.3, energyCharges: 0.94, subtotal: 1.24 });
});
