import type { LocalizationSettings } from '@/backend_client';

import { DateFormats } from './DateFormats';
import { type DateValue, parseDate } from './parseDate';
import { parseTimeGranularity } from './parseTime';
import { TimeFormats } from './TimeFormats';

const patternIn = <Name extends string>(patterns: Record<Name, string>, name: Name | undefined, otherwise: Name) =>
  patterns[name && Object.hasOwn(patterns, name) ? name : otherwise];

/** Write dates and times as the operator's settings want them, whatever the device prefers. */
export const dateTimeFormatters = ({ date_format, default_time_format }: LocalizationSettings) => {
  const datePattern = patternIn(DateFormats, date_format, 'DATE_FORMAT_Y_M_D_DASH');
  const timePattern = patternIn(TimeFormats, default_time_format, 'TIME_FORMAT_AM_PM');
  return {
    formatDate: (date: DateValue): string => parseDate(date, datePattern),
    /** Takes "17:30:00". With a `granularity` it writes the time so many minutes later: the end of a price period. */
    formatTime: (time: string, granularity = 0): string => parseTimeGranularity(time, granularity, timePattern),
    formatDateTime: (date: DateValue): string => parseDate(date, `${timePattern} ${datePattern}`),
  };
};
