import type { SmartChargingConfiguration, SmartChargingScheduleEntry, Tariff, TimeOfDay } from '@/backend_client';
import { isBetween, localTime } from './localTime';

const QUARTER = 900_000;

/** The next moment, in steps of a quarter of an hour, at which the clock beside the charger shows this time. */
const nextTime = (time: TimeOfDay, after: number, timeZone: string): number => {
  const start = Math.ceil(after / QUARTER) * QUARTER;
  for (let moment = start; moment < start + 96 * QUARTER; moment += QUARTER) {
    if (localTime(moment, timeZone).time >= time && localTime(moment - QUARTER, timeZone).time < time) return moment;
  }
  return start;
};

const entry = (
  moment: number,
  type: SmartChargingScheduleEntry['type'],
  limit?: number,
): SmartChargingScheduleEntry => ({
  timestamp: new Date(moment).toISOString(),
  type,
  ...(limit === undefined ? {} : { limit }),
});

/** Waits for the cheap hours, but is done when the driver wants to leave. */
export const offPeakSchedule = (
  tariff: Tariff | null,
  chargeBy: TimeOfDay,
  now: number,
  { timeZone }: { timeZone: string },
): SmartChargingScheduleEntry[] => {
  const { optimisedTariffStart: start, optimisedTariffEnd: end } = tariff ?? {};
  const isCheap = !start || !end || isBetween(localTime(now, timeZone).time, start, end);
  const leave = nextTime(chargeBy, now, timeZone);
  if (isCheap) return [entry(now, 'charging', 11), entry(leave, 'stop', 0)];
  const cheap = Math.min(nextTime(start, now, timeZone), leave);
  return [entry(now, 'waiting', 0), entry(cheap, 'charging', 11), entry(leave, 'stop', 0)];
};

/** The step of a schedule that holds at this moment. */
export const stepAt = (schedule: SmartChargingScheduleEntry[] | null | undefined, now: number) =>
  schedule?.findLast(({ timestamp }) => Date.parse(timestamp) <= now)?.type;

/** Charges at full power from now on. */
export const boosted = (
  schedule: SmartChargingScheduleEntry[] | null | undefined,
  now: number,
): SmartChargingScheduleEntry[] => [
  ...(schedule ?? []).filter(({ timestamp }) => Date.parse(timestamp) <= now),
  entry(now, 'boost-start', 11),
];

/** When a home charger with this setting lets the car charge: at once, unless it has a window. */
export const homeSchedule = (
  { mode, start_time: start, end_time: end }: SmartChargingConfiguration,
  now: number,
  timeZone: string,
): SmartChargingScheduleEntry[] => {
  if (mode !== 'schedule' || !start || !end) {
    return [entry(now, mode === 'solar' ? 'solar-charging' : 'charging', 11), entry(now + 12 * 3_600_000, 'stop', 0)];
  }
  if (isBetween(localTime(now, timeZone).time, start, end)) {
    return [entry(now, 'charging', 11), entry(nextTime(end, now, timeZone), 'stop', 0)];
  }
  const begin = nextTime(start, now, timeZone);
  return [entry(now, 'waiting', 0), entry(begin, 'charging', 11), entry(nextTime(end, begin, timeZone), 'stop', 0)];
};

/** The part of a schedule that has come true when its session ends. */
export const endedAt = (
  schedule: readonly SmartChargingScheduleEntry[] | null | undefined,
  end: number,
): SmartChargingScheduleEntry[] => [
  ...(schedule ?? []).filter(({ timestamp }) => Date.parse(timestamp) < end),
  entry(end, 'stop', 0),
];
