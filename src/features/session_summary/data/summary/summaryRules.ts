import { type ChargingSession, PriceTypeEnum, type PricingSection, type Tariff } from '@/backend_client';
import { whyStartFailed } from '@/features/active_session/data/rules/whyStartFailed';

/** What has an amount isn't free: the tariff is the charger's of today, and may not be known at all. */
export const isFreeOfCharge = (
  session: Pick<ChargingSession, 'totalAmount'>,
  tariff: Pick<Tariff, 'priceType'> | undefined,
): boolean => !Number(session.totalAmount) && (!tariff || tariff.priceType === PriceTypeEnum.Free);

/** Why a session has nothing to show, in the words of the start screen; nothing for one that charged. */
export const whyNeverBegan = (session: Pick<ChargingSession, 'status' | 'stopReason' | 'energy' | 'totalAmount'>) => {
  const hasFailed = session.status === 'failed' || session.status === 'expired';
  return hasFailed && !Number(session.energy) && !Number(session.totalAmount) ? whyStartFailed(session) : undefined;
};

/** Prices that include their tax need no sum below them. */
export const breakdownOf = ({ arePricesTaxInclusive, pricingSection }: ChargingSession): PricingSection | undefined =>
  arePricesTaxInclusive === false ? pricingSection : undefined;

/** The text of a charging period's state, which may carry a suffix: "charging@night". */
export const getState = (state: string | undefined) => {
  if (state?.includes('charging')) return 'session:summary.state-periods.charging';
  if (state?.includes('idle')) return 'session:summary.state-periods.idle';
  if (state === 'waiting_for_start') return 'session:summary.state-periods.waiting-for-start';
  if (state === 'waiting_for_lock') return 'session:summary.state-periods.waiting-for-lock';
  return 'session:summary.state-periods.unknown';
};
