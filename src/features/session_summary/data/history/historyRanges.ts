import { subDays } from 'date-fns/subDays';

import type { HistoryRange } from '@/features/active_session/data/SessionReads';
import { DateFormats } from '@/shared/formatting/DateFormats';
import { parseDate } from '@/shared/formatting/parseDate';

export type PeriodValues = 'last30s' | 'last60' | 'all' | 'custom';

export interface DatePair {
  startDate: Date;
  endDate: Date;
}

export const lastDays = (days: number, now: Date): DatePair => ({ startDate: subDays(now, days), endDate: now });

export const toHistoryRange = ({ startDate, endDate }: DatePair): HistoryRange => ({
  startDate: parseDate(startDate, DateFormats.DATE_FORMAT_Y_M_D_DASH),
  endDate: parseDate(endDate, DateFormats.DATE_FORMAT_Y_M_D_DASH),
});

export const predefinedHistoryRanges = (now: Date): Record<Exclude<PeriodValues, 'custom'>, HistoryRange> => ({
  last30s: toHistoryRange(lastDays(30, now)),
  last60: toHistoryRange(lastDays(60, now)),
  all: {},
});

/** The limits for the first or last day: a range has at least two days, and none in the future. */
export const limitsOf = (edge: keyof DatePair, { startDate, endDate }: DatePair, now: Date) =>
  edge === 'startDate'
    ? { maximumDate: subDays(endDate, 1) }
    : { minimumDate: subDays(startDate, -1), maximumDate: now };
