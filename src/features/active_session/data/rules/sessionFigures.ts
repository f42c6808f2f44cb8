import { type ChargingSession, SessionStatusEnum } from '@/backend_client';

import { isSessionOver } from '../ongoing/sessionStage';
import { hasActiveRunningSession } from './sessionRules';

/** The session's seconds. While it runs they go by the clock, so that time in the background counts. */
const durationOf = ({ status, startedAt, duration }: ChargingSession, now: number): number => {
  if (!hasActiveRunningSession(status)) return isSessionOver({ status }) ? duration : 0;
  return startedAt ? Math.max(0, Math.floor((now - Date.parse(startedAt)) / 1000)) : 0;
};

/** A session's figures in W, Wh, seconds and money; null where they aren't known yet. */
export const sessionFigures = (session: ChargingSession, now: number) => {
  const { status, power, energy, totalAmount, totalAmountWithoutTax } = session;
  const isUnknown = status === SessionStatusEnum.Unknown;
  const isWaiting = isUnknown || status === SessionStatusEnum.WaitingForStart;
  const amount = session.arePricesTaxInclusive === false ? (totalAmountWithoutTax ?? totalAmount) : totalAmount;
  return {
    power: isWaiting ? null : (power ?? 0),
    energy: isWaiting ? null : (energy ?? 0),
    duration: isUnknown ? null : durationOf(session, now) || 0,
    amount: isUnknown || !session.currencyId ? null : (amount ?? 0),
  };
};
