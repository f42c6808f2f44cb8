import type { ChargingSession, EvseId, SessionPayment, Tariff } from '@/backend_client';
import type { Allowance } from '../rules/allowance';

/** The battery on the cable. */
export interface Car {
  capacityKwh: number;
  chargedKwh: number;
  /** In this session. */
  takenKwh: number;
  /** kW that it takes at most: from slow chargers, and from fast ones. */
  maxPower: { ac: number; dc: number };
}

/** Costs so far, not yet rounded. */
interface Charges {
  connectionFee: number;
  energyCharges: number;
  durationCharges: number;
  idleFee: number;
  /** For which it is paid. */
  idleSeconds: number;
}

export type PaymentWish = Partial<Pick<SessionPayment, 'paymentMethodId' | 'walletType' | 'bankTransferType'>>;

export interface Session {
  record: ChargingSession;
  userId: number;
  /** `id` of the public or home EVSE; the record names its `identifier`. */
  evseId: EvseId;
  tariff: Tariff | null;
  car: Car;
  charges: Charges;
  /** Null: every kWh is paid. */
  allowance: Allowance | null;
  /** The bank holds the money for it. */
  isAuthorised: boolean;
  /** The transaction by which its driver lets the bank do so. */
  holdId?: number;
  hasReceipt: boolean;
  /** Up to then its figures are counted, in ms; nothing before its car charges. */
  countedAt?: number;
  /** The latest transaction that its driver was asked to confirm. */
  openPaymentId?: number;
  /** Is to wait for its driver from the start. */
  seededPayment?: PaymentWish;
}
