import type { TimeFormatTypes } from '@/backend_client';

/** Patterns by the names that the operator's localisation settings use. */
export const TimeFormats = {
  TIME_FORMAT_AM_PM: 'hh:mm a',
  TIME_FORMAT_24_HOURS: 'HH:mm',
} as const satisfies Record<TimeFormatTypes, string>;
