import { type ChargingSession, SessionStatusEnum } from '@/backend_client';

import { isSessionOver } from '../ongoing/weighNews';

/** W, Wh, seconds and money; null where nobody knows yet. The seconds of a running session are the clock's to count. */
export const sessionFigures = (session: ChargingSession) => {
  const { status, power, energy, totalAmount, totalAmountWithoutTax } = session;
  const isUnknown = status === SessionStatusEnum.Unknown;
  const isWaiting = isUnknown || status === SessionStatusEnum.WaitingForStart;
  const amount = session.arePricesTaxInclusive === false ? (totalAmountWithoutTax ?? totalAmount) : totalAmount;
  return {
    power: isWaiting ? null : (power ?? 0),
    energy: isWaiting ? null : (energy ?? 0),
    duration: isUnknown ? null : (isSessionOver(session) && session.duration) || 0,
    amount: isUnknown || !session.currencyId ? null : (amount ?? 0),
  };
};
