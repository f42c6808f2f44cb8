import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';

/** A moment, or its text: "2026-05-01T10:00:00Z", "2026-05-01 00:00:00", "2026-05-01" (a day of this device's zone). */
export type DateValue = Date | string | number;

/** Writes a date in a pattern: `parseDate(date, 'HH:mm')`. Empty for what isn't a date. */
export const parseDate = (value: DateValue, pattern: string): string => {
  const date = typeof value === 'string' ? parseISO(value) : new Date(value);
  return isValid(date) ? format(date, pattern) : '';
};
