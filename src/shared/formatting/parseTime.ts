import { parseDate } from './parseDate';

const TIME = /^(\d{1,2}):(\d{2})(?::(\d{2}))?/;

/**
 * Writes the time of day that lies `granularity` minutes after `time` ("17:30:00", "17:30") in a pattern: the end of a
 * period. What isn't a time comes back as it is.
 */
export const parseTimeGranularity = (time: string, granularity: number, pattern: string): string => {
  const parts = TIME.exec(time);
  if (!parts) return time;
  const [hours = 0, minutes = 0, seconds = 0] = parts.slice(1).map((part) => Number(part ?? 0));
  // On this day no clock was changed, so every time exists once.
  return parseDate(new Date(2000, 0, 1, hours, minutes + granularity, seconds), pattern);
};

/** Writes a time of day in a pattern. */
export const parseTime = (time: string, pattern: string): string => parseTimeGranularity(time, 0, pattern);
