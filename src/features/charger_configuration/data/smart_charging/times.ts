import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';

export const TIME_FORMAT = 'HH:mm';

/** That time of day, today; older apps stored seconds too. */
const parseOldAppTimeFormat = (time: string): Date =>
  parse(time, time.length === TIME_FORMAT.length ? TIME_FORMAT : 'HH:mm:ss', new Date());

/** The first of these that can be read. */
export const firstTime = (times: (string | null | undefined)[], fallback: string): Date =>
  times.map((time) => parseOldAppTimeFormat(String(time))).find(isValid) ?? parseOldAppTimeFormat(fallback);

export const writeTime = (time: Date | undefined): string | null => (time ? format(time, TIME_FORMAT) : null);
