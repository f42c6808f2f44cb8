import type { Translate } from '@/app/localisation/texts';

import { validateDate } from './validateDate';
import { inEnglish } from './inEnglish';

const TIME = /^([01]?\d|2[0-4]):([0-5]\d)(?::\d{2})?$/;

/** Writes "8:30" and "08:30:00" as "08:30". Any other text comes back as it is. */
const formatTimeString = (time: string | null | undefined): string => {
  const [, hours, minutes] = TIME.exec(time ?? '') ?? [];
  return hours && minutes ? `${hours.padStart(2, '0')}:${minutes}` : (time ?? '');
};

/** A window that ends with the day is shown up to its last minute. */
export const formatTimeRange = (from?: string | null, to?: string | null, t?: Translate): string => {
  const start = formatTimeString(from);
  const endsAt = formatTimeString(to);
  const end = start && endsAt === '00:00' ? '23:59' : endsAt;
  const say = t ?? inEnglish;
  if (start && end) return say('session:start.restriction-labels.time-range', { start, end });
  if (start) return t ? t('session:start.restriction-labels.time-from', { value: start }) : `${start} h`;
  return end && say('session:start.restriction-labels.time-until', { value: end });
};

/** Days go to the formatter without a time, so that they are the same in every time zone. */
export const formatDateRange = (
  from: unknown,
  to: unknown,
  formatDate: (date: string) => string,
  t: Translate = inEnglish,
): string => {
  const [start, end] = [from, to].map((date) => {
    const valid = validateDate(date);
    return valid && formatDate(valid);
  });
  if (start && end) return start === end ? start : t('session:start.restriction-labels.date-range', { start, end });
  if (start) return t('session:start.restriction-labels.from', { value: start });
  return end ? t('session:start.restriction-labels.until', { value: end }) : '';
};
