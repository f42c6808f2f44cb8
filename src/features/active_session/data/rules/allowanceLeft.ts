import type { ChargingSession } from '@/backend_client';

import { calculateRemainingAllowance } from './calculateRemainingAllowance';

/** The free energy in Wh that a running session may still use; all of it before the car has drawn any. */
export const allowanceLeft = ({ energy, lastPeriod }: Pick<ChargingSession, 'energy' | 'lastPeriod'>): number =>
  energy ? calculateRemainingAllowance(lastPeriod) : (lastPeriod?.maxAllowanceWh ?? 0);
