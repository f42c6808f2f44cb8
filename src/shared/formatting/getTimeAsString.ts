import { type DateValue, parseDate } from './parseDate';

/** The time of day as the backend and `formatTime` take it: "17:30:00". */
export const getTimeAsString = (date: DateValue): string => parseDate(date, 'HH:mm:ss');
