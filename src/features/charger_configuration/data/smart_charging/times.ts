import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';

export const TIME_FORMAT = 'HH:mm';

/** A day that has every time of day: when the clocks go forward, 02:30 would be read, and saved, as 03:30. */
const ANY_DAY = new Date(2000, 0, 1);

/** Older apps stored seconds too. */
const parseOldAppTimeFormat = (time: string): Date =>
  parse(time, time.length === TIME_FORMAT.length ? TIME_FORMAT : 'HH:mm:ss', ANY_DAY);

/** The first of these that can be read. */
export const firstTime = (times: (string | null | undefined)[], fallback: string): Date =>
  times.map((time) => parseOldAppTimeFormat(String(time))).find(isValid) ?? parseOldAppTimeFormat(fallback);

export const writeTime = (time: Date | undefined): string | null => (time ? format(time, TIME_FORMAT) : null);
