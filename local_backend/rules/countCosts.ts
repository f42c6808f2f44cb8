import type { Session } from '../world/Session';
import { draw } from './allowance';
import type { LocalTime } from './localTime';
import { ratesOf, sessionFee, type Rates } from './ratesOf';
import { toCents } from './toCents';

const TAX_PERCENT = 20;

interface Stretch {
  seconds: number;
  local: LocalTime;
  /** kW that the car drew. */
  power: number;
  /** kWh that it took. */
  energy: number;
}

/** Adds what a stretch of a session costs, and writes all sums into its record. */
export const countCosts = (session: Session, { seconds, local, power, energy }: Stretch): void => {
  const { record, charges, tariff } = session;
  if (tariff) {
    const minutes = (record.totalDuration ?? 0) / 60;
    const rates = ratesOf(tariff, { local, power, minutes, isOptimised: Boolean(record.isOptimized) });
    const isFirst = (record.totalDuration ?? 0) <= seconds;
    if (isFirst) charges.connectionFee = sessionFee(tariff, local);
    // Energy that costs nothing leaves the free kWh to be used elsewhere.
    const free = session.allowance && rates.perKwh > 0 ? draw(session.allowance, energy) : 0;
    if (session.allowance) {
      session.allowance.saved += free * rates.perKwh;
      record.freeEnergyWh = Math.round(session.allowance.drawn * 1000);
    }
    charges.energyCharges += (energy - free) * rates.perKwh;
    if (power > 0) charges.durationCharges += (seconds / 60) * rates.perMinute;
    countIdleFee(session, power > 0 ? 0 : seconds, rates);
  }
  writeSums(session);
};

/** After some free minutes, a car that no longer charges pays for the place; a period that has begun counts in full. */
const countIdleFee = (
  { record, charges, tariff }: Session,
  seconds: number,
  { perIdleMinute, idlePeriodMinutes = 1 }: Rates,
): void => {
  const idle = record.idlePeriod ?? 0;
  const grace = (tariff?.idleFeeGracePeriodMinutes ?? 0) * 60;
  const periodPrice = perIdleMinute * idlePeriodMinutes;
  const begunPeriods = () => Math.ceil(charges.idleSeconds / (60 * idlePeriodMinutes));
  const paidBefore = begunPeriods();
  if (perIdleMinute > 0) charges.idleSeconds += Math.min(seconds, Math.max(0, idle - grace));
  charges.idleFee += (begunPeriods() - paidBefore) * periodPrice;
  if (!record.idleFeeEligible) return;
  record.idleGraceMinutesLeft = Math.max(0, Math.ceil((grace - idle) / 60));
  record.idlePricingPeriodInMinutes = idlePeriodMinutes;
  record.idleFeePrice = toCents(periodPrice);
  record.totalBillableIdleMinutes =
    tariff?.priceType === 'standard' ? begunPeriods() : Math.ceil(charges.idleSeconds / 60);
};

/** Each part is rounded before they are added up, as a reader of the bill would add them. */
export const writeSums = ({ record, charges, tariff }: Session): void => {
  const connectionFee = toCents(charges.connectionFee);
  const energyCharges = toCents(charges.energyCharges);
  const durationCharges = toCents(charges.durationCharges);
  const idleFee = toCents(charges.idleFee);
  const sum = connectionFee + energyCharges + durationCharges + idleFee;
  const subtotal = toCents(record.energy > 0 ? Math.max(sum, tariff?.minPrice ?? 0) : sum);
  const tax = record.arePricesTaxInclusive ? 0 : toCents((subtotal * TAX_PERCENT) / 100);
  record.totalAmount = toCents(subtotal + tax);
  record.amountDue = record.totalAmount;
  record.totalIdlePrice = idleFee;
  if (record.arePricesTaxInclusive) return;
  record.totalAmountWithoutTax = subtotal;
  record.pricingSection = {
    connectionFee,
    durationCharges,
    idleFee,
    energyCharges,
    subtotal,
    tax: { rate: TAX_PERCENT, amount: tax },
    total: record.totalAmount,
  };
};
