import { type ChargingSession, PriceTypeEnum, type PricingSection, type Tariff } from '@/backend_client';
import { whyStartFailed } from '@/features/active_session/data/rules/whyStartFailed';

/** The amount counts first: the tariff is the charger's present one, and may not be known. */
export const isFreeOfCharge = (
  session: Pick<ChargingSession, 'totalAmount'>,
  tariff: Pick<Tariff, 'priceType'> | undefined,
): boolean => !Number(session.totalAmount) && (!tariff || tariff.priceType === PriceTypeEnum.Free);

/** Why a session never charged, in the words of the start screen; `undefined` for one that did. */
export const whyNeverBegan = (session: Pick<ChargingSession, 'status' | 'stopReason' | 'energy' | 'totalAmount'>) => {
  const hasFailed = session.status === 'failed' || session.status === 'expired';
  return hasFailed && !Number(session.energy) && !Number(session.totalAmount) ? whyStartFailed(session) : undefined;
};

/** The parts of the total; `undefined` for prices that include their tax, which need none. */
export const breakdownOf = ({ arePricesTaxInclusive, pricingSection }: ChargingSession): PricingSection | undefined =>
  arePricesTaxInclusive === false ? pricingSection : undefined;

/** The text for a charging period's state, which may have a suffix: "charging@night". */
export const getState = (state: string | undefined) => {
  if (state?.includes('charging')) return 'session:summary.state-periods.charging';
  if (state?.includes('idle')) return 'session:summary.state-periods.idle';
  if (state === 'waiting_for_start') return 'session:summary.state-periods.waiting-for-start';
  if (state === 'waiting_for_lock') return 'session:summary.state-periods.waiting-for-lock';
  return 'session:summary.state-periods.unknown';
};
