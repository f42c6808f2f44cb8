import type { ElectricityTypeEnum, PaymentMethod } from '@/backend_client';
import type { Session } from '../world/Session';
import type { User } from '../world/User';
import { allowanceFor } from './allowance';
import { writeSums } from './countCosts';

/** Free energy is for sessions that the driver pays. Once a company pays, it pays for all, and they get theirs back. */
export const drawOnAllowance = (
  session: Session,
  { subscription }: User,
  payer: PaymentMethod | undefined,
  currentType: ElectricityTypeEnum,
): void => {
  const { allowance, charges, record } = session;
  const isCompanys = payer?.methodType === 'corporate';
  if (!isCompanys) session.allowance ??= allowanceFor(subscription, currentType);
  else if (allowance) {
    allowance.usage[allowance.kind] = (allowance.usage[allowance.kind] ?? 0) - allowance.drawn;
    charges.energyCharges += allowance.saved;
    session.allowance = null;
    record.freeEnergyWh = 0;
    writeSums(session);
  }
  record.isUsingChargingAllowance = session.allowance !== null;
};
