import { backendClock, type DateTime, type PowerSample, type SmartChargingScheduleEntry } from '@/backend_client';
import { getTimeAsString } from '@/shared/formatting/getTimeAsString';
import { roundToNearest10Minutes } from '@/shared/formatting/roundToNearest10Minutes';

type Schedule = readonly SmartChargingScheduleEntry[];

const HALF_A_DAY = 12 * 3_600_000;

const combineConsecutivePeriods = (schedule: Schedule | null | undefined): SmartChargingScheduleEntry[] =>
  (schedule ?? []).filter(
    ({ type, limit }, index, all) => type !== all[index - 1]?.type || limit !== all[index - 1]?.limit,
  );

export interface HomeChartFacts {
  smartChargingSchedule: Schedule;
  powerHistory: readonly PowerSample[];
  sessionStart?: DateTime | null;
  sessionEnd?: DateTime | null;
}

type FormatTime = (time: string) => string;

/** The time axis. The schedule must be sorted by time. */
const getFormattedTime = (facts: HomeChartFacts, hasBoost: boolean, formatTime: FormatTime, now: number) => {
  const { smartChargingSchedule: schedule, sessionStart, sessionEnd } = facts;
  const begin = schedule.length ? (schedule[0]?.timestamp ?? '') : sessionStart;
  const start = typeof begin === 'string' ? Date.parse(begin) : now;
  const endOfAxis = () => {
    const last = schedule.at(-1);
    const lastReading = facts.powerHistory.at(-1)?.timestamp;
    if (sessionEnd) return Date.parse(sessionEnd);
    if (last?.type === 'stop') return Math.max(now, Date.parse(last.timestamp));
    return hasBoost && lastReading ? Date.parse(lastReading) : start + HALF_A_DAY;
  };
  const end = endOfAxis();
  const write = (time: Date | number) => formatTime(getTimeAsString(time));
  if (Number.isNaN(start + end)) {
    return { startTime: write(now), midTime: write(now), endTime: write(now), periodEnd: new Date(now) };
  }
  const middle = roundToNearest10Minutes(new Date((start + end) / 2));
  // In a session of a few minutes, the rounded middle may lie before its start or after its end.
  const hasMiddle = start < Number(middle) && Number(middle) < end;
  return {
    startTime: write(start),
    midTime: hasMiddle ? write(middle) : '',
    endTime: write(end),
    periodEnd: new Date(end),
  };
};

/** A session's schedule as the chart draws it. */
export const homeChart = (facts: HomeChartFacts, formatTime: FormatTime, now = backendClock.now()) => {
  const given = facts.smartChargingSchedule;
  const sorted = [...given].sort((one, other) => Date.parse(one.timestamp) - Date.parse(other.timestamp) || 0);
  const boost = given.length > 1 ? given.find(({ type }) => type === 'boost-start') : undefined;
  const formattedTime = getFormattedTime({ ...facts, smartChargingSchedule: sorted }, Boolean(boost), formatTime, now);

  const schedule = combineConsecutivePeriods(sorted);
  const [before, last] = [schedule.at(-2), schedule.at(-1)];
  // The last bar keeps its height up to the stop.
  if (last?.type === 'stop' && before?.type === 'charging') schedule.splice(-1, 1, { ...last, limit: before.limit });
  if (!before && last?.type === 'boost-start') {
    schedule.push({ type: 'stop', timestamp: formattedTime.periodEnd.toISOString() });
  }
  return {
    formattedTime,
    smartChargingSchedule: schedule,
    boostChargeRecord: boost && { time: new Date(boost.timestamp), value: Number(boost.limit) },
  };
};
