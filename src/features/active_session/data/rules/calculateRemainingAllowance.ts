import type { ChargingSession } from '@/backend_client';

/** Wh of a subscription's free energy that are left; 0 as long as none has been drawn. */
export const calculateRemainingAllowance = (period: ChargingSession['lastPeriod']): number =>
  period?.maxAllowanceWh && period.freeEnergyWh ? period.maxAllowanceWh - period.freeEnergyWh : 0;
