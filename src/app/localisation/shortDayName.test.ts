import { DayOfWeekEnum, textsOf } from '@/backend_client';
import registrations from '@/translations/registrations.json';

import { shortDayName } from './shortDayName';

test.each([
  ['en', 'Mon'],
  ['de-x-pelumo', 'Mo'],
  ['tr-TR', 'Pzt'],
])('Monday in %s is %s', (language, name) => expect(shortDayName('MONDAY', language)).toBe(name));

test('no language has two days alike', () => {
  const days = textsOf(DayOfWeekEnum);
  const mistaken = Object.keys(registrations).filter(
    (tag) => new Set(days.map((day) => shortDayName(day, tag))).size < days.length,
  );
  expect(mistaken).toEqual([]);
});
