import type { ChargingSession } from '@/backend_client';

/** What is left of a subscription's free energy, in Wh; 0 before any was used. */
export const calculateRemainingAllowance = (period: ChargingSession['lastPeriod']): number =>
  period?.maxAllowanceWh && period.freeEnergyWh ? period.maxAllowanceWh - period.freeEnergyWh : 0;
