import type { ChargingSession } from '@/backend_client';

import { calculateRemainingAllowance } from './calculateRemainingAllowance';

/** Wh of free energy that a running session may still draw; all of it until the car draws the first. */
export const allowanceLeft = ({ energy, lastPeriod }: Pick<ChargingSession, 'energy' | 'lastPeriod'>): number =>
  energy ? calculateRemainingAllowance(lastPeriod) : (lastPeriod?.maxAllowanceWh ?? 0);
