import { type ChargingSession, PriceTypeEnum, type Tariff } from '@/backend_client';

import type { SteadySession } from '../ongoing/SteadySession';

/** Of the figures that change all the time, idling needs only whether the car charges now. */
export type IdlingSession = SteadySession & Pick<ChargingSession, 'lastPeriod'>;

export interface IdleFeeFields {
  isEligible: boolean;
  availableIdleGraceMinutes: number;
  idleGraceMinutesLeft: number;
  /** The length of one billed period. */
  idlePricingPeriodInMinutes: number;
  /** Where idling is free at the moment, what it costs at other times. */
  feeFormattedPrice: string;
  isFreeNow: boolean;
  /** For beside the night's: at night `feeFormattedPrice` is that one. */
  dayFormattedPrice: string;
  nightFormattedPrice?: string;
  /** At a standard tariff, the number of billed periods. */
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

/** Where idling is free at night, 0 is what it costs then; where no fee goes by the time of day, it says nothing. */
const hasNightFee = ({ priceForIdleAtDay: day, priceForIdleAtNight: night }: Tariff): boolean =>
  Boolean(night) || (night === 0 && Boolean(day));

/** A fee of 0 is one of these hours; others may follow. */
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
    // A fee "per 0 min" is none that anybody could pay.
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

/** Several may hold at once; in this order they go before each other. */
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

/** The one whose panel shows. */
export const leadingIdleFeeState = (states: IdleFeeStates): keyof IdleFeeStates | undefined =>
  (Object.keys(states) as (keyof IdleFeeStates)[]).find((name) => states[name]);
