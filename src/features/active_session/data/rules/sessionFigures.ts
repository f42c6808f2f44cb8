import { type ChargingSession, SessionStatusEnum } from '@/backend_client';

import { isSessionOver } from '../ongoing/weighNews';

/** W, Wh, seconds and money; null where nobody knows yet. */
export const sessionFigures = (session: ChargingSession, liveDuration: number | undefined) => {
  const { status, power, energy, totalAmount, totalAmountWithoutTax } = session;
  const isUnknown = status === SessionStatusEnum.Unknown;
  const isWaiting = isUnknown || status === SessionStatusEnum.WaitingForStart;
  const amount = session.arePricesTaxInclusive === false ? (totalAmountWithoutTax ?? totalAmount) : totalAmount;
  return {
    power: isWaiting ? null : (power ?? 0),
    energy: isWaiting ? null : (energy ?? 0),
    duration: isUnknown ? null : ((isSessionOver(session) ? session.duration : liveDuration) ?? 0),
    amount: isUnknown || !session.currencyId ? null : (amount ?? 0),
  };
};
