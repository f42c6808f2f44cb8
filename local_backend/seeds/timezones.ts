/*
 * Lists a fixed set of European zones, each labelled with the UTC offset that holds at `now`, so
 * the same zone reads differently in summer and winter.
 */
import type { Timezone } from '@/backend_client';

const NAMES = ['Europe/London', 'Europe/Lisbon', 'Europe/Berlin', 'Europe/Paris', 'Europe/Warsaw', 'Europe/Athens'];

/**
 * London in winter gives a bare "GMT", which becomes "UTC+00:00"; in summer "GMT+01:00" becomes
 * "UTC+01:00".
 */
const offset = (name: string, now: number): string =>
  new Intl.DateTimeFormat('en-GB', { timeZone: name, timeZoneName: 'longOffset' })
    .formatToParts(now)
    .find(({ type }) => type === 'timeZoneName')
    ?.value.replace(/^GMT$/, 'GMT+00:00')
    .replace('GMT', 'UTC') ?? 'UTC';

export const timezones = (now: number): Timezone[] =>
  NAMES.map((name) => ({ name, nameWithOffset: `${name} (${offset(name, now)})` }));
