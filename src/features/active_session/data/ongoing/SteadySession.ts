import type { ChargingSession } from '@/backend_client';

/** The members that change with every event while a car charges, and those that only the table of figures shows. */
const FIGURES = [
  'startedAt',
  'power',
  'powerAvg',
  'energy',
  'duration',
  'totalDuration',
  'powerStats',
  'totalAmount',
  'totalAmountWithoutTax',
  'amount',
  'amountDue',
  'chargingPeriods',
  'lastPeriod',
  'freeEnergyWh',
  'pricingSection',
] as const satisfies (keyof ChargingSession)[];

const figures = new Set<string>(FIGURES);

/** A session without its figures, which stays the same object until something else changes. */
export type SteadySession = Omit<ChargingSession, (typeof FIGURES)[number]>;

const steadyParts = new WeakMap<ChargingSession, SteadySession>();

export const steadyPartOf = (session: ChargingSession): SteadySession => {
  const known = steadyParts.get(session);
  if (known) return known;
  const members = Object.entries(session).filter(([name]) => !figures.has(name));
  const steady = Object.fromEntries(members) as SteadySession;
  steadyParts.set(session, steady);
  return steady;
};
