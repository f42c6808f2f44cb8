/*
 * Checks the operator's patterns, their defaults, and what becomes of values that can't be read.
 */
import type { LocalizationSettings } from '@/backend_client';

import { dateTimeFormatters } from './dateTimeFormatters';
import { getTimeAsString } from './getTimeAsString';

/**
 * Months count from 0, so this is 1 May, in the device's time zone.
 */
const evening = new Date(2026, 4, 1, 17, 5);

// A name that the app doesn't know yet gets the same default as a missing one.
test.each<[LocalizationSettings, string]>([
  [{}, '05:05 PM 2026-05-01'],
  [{ date_format: 'DATE_FORMAT_D_M_Y_DOT', default_time_format: 'TIME_FORMAT_24_HOURS' }, '17:05 01.05.2026'],
  [{ date_format: 'DATE_FORMAT_M_D_Y_SLASH', default_time_format: 'TIME_FORMAT_AM_PM' }, '05:05 PM 05/01/2026'],
  [{ date_format: 'new' as 'DATE_FORMAT_D_M_Y_DOT' }, '05:05 PM 2026-05-01'],
])('with %j', (settings, text) => {
  expect(dateTimeFormatters(settings).formatDateTime(evening)).toBe(text);
});

const { formatDate, formatTime } = dateTimeFormatters({ default_time_format: 'TIME_FORMAT_24_HOURS' });

// JavaScript reads a bare date as midnight UTC, which is still the day before in America; the day
// has to stay. Unreadable dates become empty.
test.each([
  [evening.toISOString(), '2026-05-01'],
  ['2026-05-01 00:00:00', '2026-05-01'],
  ['2026-05-01', '2026-05-01'],
  ['', ''],
  ['soon', ''],
])('the date of %p', (value, text) => {
  expect(formatDate(value)).toBe(text);
});

// Times wrap at midnight: 23:30 and 60 minutes make 00:30. Unlike a date, an unreadable time is
// returned as it came.
test.each([
  [getTimeAsString(evening), undefined, '17:05'],
  ['07:30', 15, '07:45'],
  ['23:30:00', 60, '00:30'],
  ['24:00:00', undefined, '00:00'],
  ['noon', 15, 'noon'],
])('%s and %p minutes', (time, granularity, text) => {
  expect(formatTime(time, granularity)).toBe(text);
});
