import type { ChargingSession } from '@/backend_client';
import type { Session } from '../world/Session';
import type { LocalTime } from './localTime';
import { ratesOf, sessionFee } from './ratesOf';
import { toCents } from './toCents';

interface Stretch {
  seconds: number;
  /** Its end. */
  now: number;
  local: LocalTime;
  /** By how many ms the session lives ahead of the wall. */
  lead: number;
  charger: { type: 'ac' | 'dc'; maxPower: number };
}

const TAX_PERCENT = 20;
const MOST_SAMPLES = 120;

/** kW that the car takes: above four fifths a battery takes less and less. */
const powerOf = ({ record, car }: Session, { charger, now }: Stretch): number => {
  const passed = record.smartChargingSchedule?.filter(({ timestamp }) => Date.parse(timestamp) <= now).at(-1);
  if (passed?.type === 'waiting' || passed?.type === 'stop') return 0;
  const share = car.chargedKwh / car.capacityKwh;
  const taper = share < 0.8 ? 1 : Math.max(0.2, 1 - (share - 0.8) * 4);
  return share >= 1 ? 0 : Math.min(charger.maxPower / 1000, car.maxPower[charger.type]) * taper;
};

/** At more than life's speed a session's beginning moves back, so that none of its times lies ahead of the wall. */
const moveBack = (record: ChargingSession, ms: number): void => {
  if (ms === 0) return;
  const earlier = (time: string) => new Date(Date.parse(time) - ms).toISOString();
  if (record.startedAt) record.startedAt = earlier(record.startedAt);
  for (const sample of record.powerStats?.history ?? []) sample.timestamp = earlier(sample.timestamp);
  for (const period of record.chargingPeriods ?? []) period.startedAt = earlier(period.startedAt);
  for (const entry of record.smartChargingSchedule ?? []) entry.timestamp = earlier(entry.timestamp);
};

/** Lets a plugged-in car charge or stand for a while, and counts what that costs. */
export const passTime = (session: Session, stretch: Stretch): void => {
  const { record, car, charges, tariff } = session;
  const { seconds, now, local, lead, charger } = stretch;
  moveBack(record, lead);

  const power = powerOf(session, stretch);
  const energy = Math.min((power * seconds) / 3600, car.capacityKwh - car.chargedKwh);
  const isCharging = power > 0;
  car.chargedKwh += energy;
  record.power = Math.round(power * 1000);
  record.energy = Math.round(record.energy + energy * 1000);
  record.totalDuration = (record.totalDuration ?? 0) + seconds;
  if (isCharging) record.duration += seconds;
  else record.idlePeriod = (record.idlePeriod ?? 0) + seconds;
  record.powerAvg = Math.round((record.energy * 3600) / Math.max(1, record.duration));
  if (charger.type === 'dc') record.carBatteryPercent = Math.floor((car.chargedKwh / car.capacityKwh) * 100);

  const history = record.powerStats?.history ?? [];
  history.push({ timestamp: new Date(now).toISOString(), value: Math.round(power * 10) / 10 });
  record.powerStats = { history: history.length > MOST_SAMPLES ? history.filter((_, index) => index % 2) : history };

  if (tariff) {
    const minutes = record.totalDuration / 60;
    const rates = ratesOf(tariff, { local, power, minutes, isOptimised: Boolean(record.isOptimized) });
    charges.connectionFee = sessionFee(tariff);
    charges.energyCharges += energy * rates.perKwh;
    charges.durationCharges += isCharging ? (seconds / 60) * rates.perMinute : 0;
    const idleMinutes = (record.idlePeriod ?? 0) / 60;
    const grace = tariff.idleFeeGracePeriodMinutes ?? 0;
    const billable = Math.min(seconds / 60, Math.max(0, idleMinutes - grace));
    charges.idleFee += isCharging ? 0 : billable * rates.perIdleMinute;
    if (record.idleFeeEligible) {
      record.idleGraceMinutesLeft = Math.max(0, Math.ceil(grace - idleMinutes));
      record.idlePricingPeriodInMinutes = tariff.priceType === 'standard' ? (tariff.pricingPeriodInMinutes ?? 1) : 1;
      record.idleFeePrice = rates.perIdleMinute * record.idlePricingPeriodInMinutes;
      record.totalBillableIdleMinutes = Math.ceil(Math.max(0, idleMinutes - grace) / record.idlePricingPeriodInMinutes);
    }
  }

  const state = isCharging ? 'charging' : 'idle';
  const total = writeAmounts(session);
  const periods = (record.chargingPeriods ??= []);
  let period = periods.at(-1);
  if (period?.state !== state) {
    const startedAt = new Date(now - seconds * 1000).toISOString();
    periods.push((period = { startedAt, state, durationInSeconds: 0, amount: 0 }));
  }
  period.durationInSeconds = (period.durationInSeconds ?? 0) + seconds;
  const before = periods.slice(0, -1).reduce((sum, { amount }) => sum + amount, 0);
  period.amount = toCents(total - before);
  record.lastPeriod = { state };
};

/** Puts the costs so far into the record; gives the total. */
const writeAmounts = ({ record, charges, tariff }: Session): number => {
  const sum = charges.connectionFee + charges.energyCharges + charges.durationCharges + charges.idleFee;
  const subtotal = toCents(record.energy > 0 ? Math.max(sum, tariff?.minPrice ?? 0) : sum);
  const tax = record.arePricesTaxInclusive ? 0 : toCents((subtotal * TAX_PERCENT) / 100);
  record.totalAmount = toCents(subtotal + tax);
  record.amountDue = record.totalAmount;
  record.totalIdlePrice = toCents(charges.idleFee);
  if (!record.arePricesTaxInclusive) {
    record.totalAmountWithoutTax = subtotal;
    record.pricingSection = {
      connectionFee: toCents(charges.connectionFee),
      durationCharges: toCents(charges.durationCharges),
      idleFee: toCents(charges.idleFee),
      energyCharges: toCents(charges.energyCharges),
      subtotal,
      tax: { rate: TAX_PERCENT, amount: tax },
      total: record.totalAmount,
    };
  }
  return record.totalAmount;
};
