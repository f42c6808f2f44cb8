import { DAY_ORDER, type Day, type DayOfWeekEnum, type TimeOfDay } from '@/backend_client';

/** The day and time that a clock beside the charger shows. */
export interface LocalTime {
  day: Day;
  time: TimeOfDay;
  weekday: DayOfWeekEnum;
}

const formats = new Map<string, Intl.DateTimeFormat>();

const formatOf = (timeZone: string): Intl.DateTimeFormat => {
  const known = formats.get(timeZone);
  if (known) return known;
  const format = new Intl.DateTimeFormat('sv-SE', { timeZone, dateStyle: 'short', timeStyle: 'short' });
  formats.set(timeZone, format);
  return format;
};

export const localTime = (now: number, timeZone: string): LocalTime => {
  const [day = '', time = ''] = formatOf(timeZone).format(now).split(' ');
  const daysFromMonday = (new Date(`${day}T00:00:00Z`).getUTCDay() + 6) % 7;
  return { day, time, weekday: DAY_ORDER[daysFromMonday] ?? 'MONDAY' };
};

export const dayBefore = ({ day, time, weekday }: LocalTime): LocalTime => ({
  day: new Date(Date.parse(day) - 86_400_000).toISOString().slice(0, 10),
  time,
  weekday: DAY_ORDER.at(DAY_ORDER.indexOf(weekday) - 1) ?? weekday,
});

/** The end is excluded; a range may pass midnight, and "00:00" to "00:00" is the whole day. */
export const isBetween = (time: TimeOfDay, start: TimeOfDay, end: TimeOfDay): boolean =>
  start < end ? time >= start && time < end : time >= start || time < end;
