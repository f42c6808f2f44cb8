import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';
import { startOfYear } from 'date-fns/startOfYear';

export const TIME_FORMAT = 'HH:mm';

/**
 * That time of day, on New Year's Day: on a day when the clocks go forward, 02:30 would be read, and saved, as 03:30.
 * Older apps stored seconds too.
 */
const parseOldAppTimeFormat = (time: string): Date =>
  parse(time, time.length === TIME_FORMAT.length ? TIME_FORMAT : 'HH:mm:ss', startOfYear(new Date()));

/** The first of these that can be read. */
export const firstTime = (times: (string | null | undefined)[], fallback: string): Date =>
  times.map((time) => parseOldAppTimeFormat(String(time))).find(isValid) ?? parseOldAppTimeFormat(fallback);

export const writeTime = (time: Date | undefined): string | null => (time ? format(time, TIME_FORMAT) : null);
