import { operators } from '../seeds/operators';
import { tariffs } from '../seeds/tariffs';
import { newSession } from '../world/newSession';
import { countCosts } from './countCosts';

const WEDNESDAY = { day: '2027-03-03', time: '12:00', weekday: 'WEDNESDAY' } as const;
const NIGHT = { ...WEDNESDAY, time: '23:00' };

const idleFor = (priceType: string, minutes: number, local: typeof WEDNESDAY | typeof NIGHT = WEDNESDAY) => {
  const [operator] = operators();
  if (!operator) throw new Error('There is no operator.');
  const session = newSession(
    { currencies: {} },
    {
      id: '1',
      userId: 1,
      evse: { id: 1, identifier: '1' },
      locationId: 1,
      tariff: tariffs(0).find((tariff) => tariff.priceType === priceType) ?? null,
      operator,
      isPersonal: false,
      startedAt: '',
    },
  );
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
