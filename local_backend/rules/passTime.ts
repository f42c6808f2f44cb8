import type { ChargingSession } from '@/backend_client';
import type { Session } from '../world/Session';
import { figuresOf } from './allowance';
import { countCosts } from './countCosts';
import type { LocalTime } from './localTime';
import { stepAt } from './schedules';
import { toCents } from './toCents';

interface Stretch {
  seconds: number;
  /** The end of the stretch. */
  now: number;
  local: LocalTime;
  /** How many milliseconds the session is ahead of real time. */
  lead: number;
  charger: { type: 'ac' | 'dc'; maxPower: number };
  /** The car draws no power for now. */
  isPaused?: boolean;
}

const MOST_SAMPLES = 120;
/** A longer silence is drawn as no power. */
const LONGEST_SILENCE_MS = 180_000;

/** Lets a plugged-in car charge or stand for a while, and counts what that costs. */
export const passTime = (session: Session, stretch: Stretch): void => {
  const { record, car } = session;
  const { seconds, now, local, lead, charger } = stretch;
  moveBack(record, lead, now);
  session.countedAt = now;

  const power = powerOf(session, stretch);
  const energy = Math.min((power * seconds) / 3600, car.capacityKwh - car.chargedKwh);
  car.chargedKwh += energy;
  car.takenKwh += energy;
  record.power = Math.round(power * 1000);
  record.energy = Math.round(car.takenKwh * 1000);
  record.totalDuration = (record.totalDuration ?? 0) + seconds;
  if (power > 0) record.duration += seconds;
  else record.idlePeriod = (record.idlePeriod ?? 0) + seconds;
  record.powerAvg = Math.round((record.energy * 3600) / Math.max(1, record.duration));
  if (charger.type === 'dc') record.carBatteryPercent = Math.floor((car.chargedKwh / car.capacityKwh) * 100);

  const amountBefore = record.totalAmount;
  countCosts(session, { seconds, local, power, energy });
  addSample(record, now, power);
  addToPeriod(record, stretch, power > 0 ? 'charging' : 'idle', record.totalAmount - amountBefore);
  if (session.allowance && record.lastPeriod) Object.assign(record.lastPeriod, figuresOf(session.allowance));
};

/** kW that the car takes: above four fifths a battery takes less and less. */
const powerOf = ({ record, car }: Session, { charger, now, isPaused }: Stretch): number => {
  const step = stepAt(record.smartChargingSchedule, now);
  if (isPaused || step === 'waiting' || step === 'stop') return 0;
  const share = car.chargedKwh / car.capacityKwh;
  const taper = share < 0.8 ? 1 : Math.max(0.2, 1 - (share - 0.8) * 4);
  return share >= 1 ? 0 : Math.min(charger.maxPower / 1000, car.maxPower[charger.type]) * taper;
};

/** When sessions run faster than real time, their past moves back: none of their times may lie in the future. */
const moveBack = (record: ChargingSession, ms: number, now: number): void => {
  if (ms === 0) return;
  const earlier = (time: string) => new Date(Date.parse(time) - ms).toISOString();
  if (record.startedAt) record.startedAt = earlier(record.startedAt);
  if (record.stoppedAt) record.stoppedAt = earlier(record.stoppedAt);
  for (const sample of record.powerStats?.history ?? []) sample.timestamp = earlier(sample.timestamp);
  for (const period of record.chargingPeriods ?? []) period.startedAt = earlier(period.startedAt);
  for (const entry of record.smartChargingSchedule ?? []) {
    // The time by which the car is to be charged stays as its driver has set it.
    const isAhead = entry.type === 'stop' && Date.parse(entry.timestamp) > now;
    if (!isAhead) entry.timestamp = earlier(entry.timestamp);
  }
};

/** When the record gets long, every second sample goes, unless that leaves a silence. The first and the last stay. */
const addSample = (record: ChargingSession, now: number, power: number): void => {
  const history = record.powerStats?.history ?? [];
  history.push({ timestamp: new Date(now).toISOString(), value: Math.round(power * 10) / 10 });
  const timeOf = (index: number) => Date.parse(history[index]?.timestamp ?? '');
  const canGo = (index: number) => index % 2 === 1 && timeOf(index + 1) - timeOf(index - 1) <= LONGEST_SILENCE_MS;
  record.powerStats = {
    history: history.length > MOST_SAMPLES ? history.filter((_, index) => !canGo(index)) : history,
  };
};

const addToPeriod = (
  record: ChargingSession,
  { seconds, now }: Stretch,
  state: 'charging' | 'idle',
  amount: number,
): void => {
  const periods = (record.chargingPeriods ??= []);
  let period = periods.at(-1);
  if (period?.state !== state) {
    const startedAt = new Date(now - seconds * 1000).toISOString();
    periods.push((period = { startedAt, state, durationInSeconds: 0, amount: 0 }));
  }
  period.durationInSeconds = (period.durationInSeconds ?? 0) + seconds;
  period.amount = toCents(period.amount + amount);
  record.lastPeriod = { state };
};
