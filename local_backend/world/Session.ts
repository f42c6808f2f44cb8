import type { ChargingSession, EvseId, SessionPayment, Tariff } from '@/backend_client';
import type { Allowance } from '../rules/allowance';

/** The car on the cable, with its battery. */
export interface Car {
  capacityKwh: number;
  chargedKwh: number;
  /** kWh taken in this session. */
  takenKwh: number;
  /** The most kW that it takes: from slow chargers, and from fast ones. */
  maxPower: { ac: number; dc: number };
}

/** Costs so far, not yet rounded. */
interface Charges {
  connectionFee: number;
  energyCharges: number;
  durationCharges: number;
  idleFee: number;
  /** Seconds of idling that cost something. */
  idleSeconds: number;
}

export type PaymentWish = Partial<Pick<SessionPayment, 'paymentMethodId' | 'walletType' | 'bankTransferType'>>;

export interface Session {
  record: ChargingSession;
  userId: number;
  /** The `id` of the public or home EVSE; the record holds its `identifier`. */
  evseId: EvseId;
  tariff: Tariff | null;
  car: Car;
  charges: Charges;
  /** Null when no energy is free. */
  allowance: Allowance | null;
  /** The bank holds money for the session. */
  isAuthorised: boolean;
  /** The transaction by which the driver lets the bank hold it. */
  holdId?: number;
  hasReceipt: boolean;
  /** Until when the session's figures are counted, in ms; missing before the car charges. */
  countedAt?: number;
  /** The latest transaction that its driver was asked to confirm. */
  openPaymentId?: number;
  /** A payment that waits for the driver from the start. */
  seededPayment?: PaymentWish;
}
