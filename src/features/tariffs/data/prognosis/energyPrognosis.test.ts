import { backendClock, type TouPricePeriods } from '@/backend_client';
import { getTimeAsString } from '@/shared/formatting/getTimeAsString';
import { parseTimeGranularity } from '@/shared/formatting/parseTime';

import { energyPrognosis } from './energyPrognosis';

const formatTime = (time: string, minutes = 0) => parseTimeGranularity(time, minutes, 'HH.mm');
const period = (startsAt: string, endsAt: string) => ({
  startsAt: `2026-03-${startsAt}`,
  endsAt: `2026-03-${endsAt}`,
  pricePerKwh: 1,
});
const slot = (atTime: string, pricePerKwh: number | null) => ({
  atDay: '2026-03-04',
  atTime,
  pricePerKwh: pricePerKwh as number,
});

test.each<[string, TouPricePeriods, string[]]>([
  [
    'a period over midnight',
    [period('04T22:00', '05T02:00')],
    ['04: 22.00 - 00:00 1 now | 22:00:00', '05: 00.00 - 02.00 1 now | 01:59:59'],
  ],
  ['a period that ends at midnight', [period('04T23:00', '05T00:00')], ['04: 23.00 - 00:00 1 now | 23:00:00 23:59:59']],
  ['a period that has just ended', [period('04T22:00', '04T23:00')], ['04: 22.00 - 23.00 1 | 22:00:00 22:59:59']],
  [
    'slots: a free one shows, one without a price doesn’t',
    { periods: [slot('21:00', null), slot('22:00', 0), slot('23:00', 2)] },
    ['04: 22.00 - 23.00 0, 23.00 - 00.00 2 now | 22:00:00 00:00:00'],
  ],
  ['half hours', { granularity: 30, periods: [slot('22:30', 1)] }, ['04: 22.30 - 23.00 1 | 22:30:00']],
  ['times that can’t be read', [period('soon', 'later')], []],
])('%s', (_, answer, expected) => {
  const days = energyPrognosis(answer, formatTime, new Date('2026-03-04T23:00')).map(({ day, rows, points }) => {
    const listed = rows.map(({ header, price, isCurrent }) => `${header} ${price}${isCurrent ? ' now' : ''}`);
    return `${day.slice(-2)}: ${listed.join(', ')} | ${points.map(({ time }) => getTimeAsString(time)).join(' ')}`;
  });
  expect(days).toEqual(expected);
});

test('the price of now goes by the backend’s clock, even if the device is an hour behind', () => {
  const now = Date.now();
  const hour = (from: number) => new Date(now + from * 3_600_000).toISOString();
  backendClock.compare(hour(1), now);
  const periods = [0, 1].map((from) => ({ startsAt: hour(from - 0.5), endsAt: hour(from + 0.5), pricePerKwh: from }));
  const rows = energyPrognosis(periods, formatTime).flatMap((day) => day.rows);
  backendClock.compare(hour(0), now);
  expect(rows.filter(({ isCurrent }) => isCurrent).map(({ price }) => price)).toContain(1);
});
