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
  'chargingPeriods',
  'lastPeriod',
  'freeEnergyWh',
  'pricingSection',
] as const satisfies (keyof ChargingSession)[];

/** A session without its figures: it stays as it is until something happens. */
export type SteadySession = Omit<ChargingSession, (typeof FIGURES)[number]>;

export const steadyPartOf = (session: ChargingSession): SteadySession => {
  const steady: Partial<ChargingSession> = { ...session };
  for (const figure of FIGURES) delete steady[figure];
  return steady as SteadySession;
};
