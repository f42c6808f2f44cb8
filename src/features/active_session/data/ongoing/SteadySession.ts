import type { ChargingSession } from '@/backend_client';

/** What each piece of news changes while a car charges, with what only their table shows. */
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

/** A session without its figures: it stays as it is until something happens. */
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
