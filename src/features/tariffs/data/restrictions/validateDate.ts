import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';

export const DAY = /^\d{4}-\d{2}-\d{2}$/;

/** The same text when it names a day or a moment, else null. */
export const validateDate = (value: unknown): string | null => {
  if (typeof value !== 'string' || value === '') return null;
  return DAY.test(value) || isValid(parseISO(value)) ? value : null;
};
