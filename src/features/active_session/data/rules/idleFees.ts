import { type ChargingSession, PriceTypeEnum, type Tariff } from '@/backend_client';

import type { SteadySession } from '../ongoing/SteadySession';

/** A session without its figures, except `lastPeriod`, which tells whether the car charges now. */
export type IdlingSession = SteadySession & Pick<ChargingSession, 'lastPeriod'>;

export interface IdleFeeFields {
  isEligible: boolean;
  availableIdleGraceMinutes: number;
  idleGraceMinutesLeft: number;
  /** The length of one billed period. */
  idlePricingPeriodInMinutes: number;
  /** The fee; where idling is free at the moment, that of other times. */
  feeFormattedPrice: string;
  isFreeNow: boolean;
  /** The day's fee, to be shown beside the night's: at night, `feeFormattedPrice` is the night's. */
  dayFormattedPrice: string;
  nightFormattedPrice?: string;
  /** For a standard tariff this is the number of billed periods. */
  totalBillableIdleMinutes: number;
  totalIdlePrice: number;
  totalIdlePriceFormatted: string;
  isCharging: boolean;
  hasUsedGraceMinutes: boolean;
  isStandardTariff: boolean;
}

export const NO_AMOUNT = '--';

const NO_FEES: IdleFeeFields = {
  isEligible: false,
  availableIdleGraceMinutes: 0,
  idleGraceMinutesLeft: 0,
  idlePricingPeriodInMinutes: 0,
  feeFormattedPrice: '',
  isFreeNow: false,
  dayFormattedPrice: '',
  totalBillableIdleMinutes: 0,
  totalIdlePrice: 0,
  totalIdlePriceFormatted: NO_AMOUNT,
  isCharging: false,
  hasUsedGraceMinutes: false,
  isStandardTariff: false,
};

/** A night fee of 0 means "free at night" only if there is a fee by day. */
const hasNightFee = ({ priceForIdleAtDay: day, priceForIdleAtNight: night }: Tariff): boolean =>
  Boolean(night) || (night === 0 && Boolean(day));

/** Whether idling is free at this hour; later hours may cost something. */
export const isIdlingFree = ({ idleFeePrice }: Pick<ChargingSession, 'idleFeePrice'>): boolean => idleFeePrice === 0;

const fieldsOf = (session: IdlingSession, tariff: Tariff, price: (amount: number) => string): IdleFeeFields => {
  const grace = Number(tariff.idleFeeGracePeriodMinutes ?? 0);
  const left = Number(session.idleGraceMinutesLeft ?? grace);
  const isStandardTariff = tariff.priceType === PriceTypeEnum.Standard;
  const tariffFee = tariff.priceForIdle ?? tariff.priceForIdleAtDay ?? tariff.standardTariffIdleFee ?? 0;
  return {
    isEligible: Boolean(session.idleFeeEligible),
    availableIdleGraceMinutes: grace,
    idleGraceMinutesLeft: left,
    // At least 1, as a fee "per 0 min" makes no sense.
    idlePricingPeriodInMinutes:
      session.idlePricingPeriodInMinutes || (isStandardTariff && tariff.pricingPeriodInMinutes) || 1,
    feeFormattedPrice: price(session.idleFeePrice || tariffFee),
    isFreeNow: isIdlingFree(session),
    dayFormattedPrice: price(tariffFee),
    nightFormattedPrice: hasNightFee(tariff) ? price(tariff.priceForIdleAtNight ?? 0) : undefined,
    totalBillableIdleMinutes: session.totalBillableIdleMinutes ?? 0,
    totalIdlePrice: session.totalIdlePrice ?? 0,
    totalIdlePriceFormatted: session.totalIdlePrice ? price(session.totalIdlePrice) : NO_AMOUNT,
    isCharging: Boolean(session.lastPeriod?.state?.includes('charging')),
    hasUsedGraceMinutes: grace > left,
    isStandardTariff,
  };
};

/** All states that hold now. If there are several, the first leads. */
const calculateIdleFeeStates = (fields: IdleFeeFields) => {
  const { isCharging, hasUsedGraceMinutes, idleGraceMinutesLeft: left, totalBillableIdleMinutes: billable } = fields;
  const isIdle = fields !== NO_FEES && !isCharging;
  return {
    isInPausedBillableState: isCharging && billable > 0,
    isInBillableState: isIdle && (billable > 0 || left === 0),
    isInPausedGraceState: isCharging && hasUsedGraceMinutes && left > 0,
    isInGraceState: isIdle && left > 0,
    isInAvailableState: isCharging && billable === 0 && (!hasUsedGraceMinutes || left === 0),
  };
};

export type IdleFeeStates = ReturnType<typeof calculateIdleFeeStates>;

export interface IdleFees {
  idleFeeFields: IdleFeeFields;
  idleFeeStates: IdleFeeStates;
}

export const calculateIdleFees = (
  session: IdlingSession | null | undefined,
  tariff: Tariff | undefined,
  price: (amount: number) => string,
): IdleFees => {
  const idleFeeFields = session && tariff ? fieldsOf(session, tariff, price) : NO_FEES;
  return { idleFeeFields, idleFeeStates: calculateIdleFeeStates(idleFeeFields) };
};

/** The state whose panel shows. */
export const leadingIdleFeeState = (states: IdleFeeStates): keyof IdleFeeStates | undefined =>
  (Object.keys(states) as (keyof IdleFeeStates)[]).find((name) => states[name]);
