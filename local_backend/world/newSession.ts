/*
 * Creates the state of a charging session before any energy has flowed: the record that clients
 * receive, and around it the car, the tariff and the running costs. It only builds the object; the
 * caller has to put it into `World.sessions`.
 */
import type { ChargingSession, EvseId, LocationId, SessionId, Tariff } from '@/backend_client';
import { hasIdleFee } from '../rules/ratesOf';
import type { Operator } from './Operator';
import type { Car, Session } from './Session';
import type { World } from './World';

/** The demo car arrives with a third of its battery full. */
const demoCar = (): Car => ({ capacityKwh: 58, chargedKwh: 19, takenKwh: 0, maxPower: { ac: 11, dc: 170 } });

interface Beginning {
  id: SessionId;
  userId: number;
  /**
   * Both codes are needed: `identifier` goes into the record for clients, while `id` stays on the
   * session, where `sessionOf` uses it to find the home charger.
   */
  evse: { id: EvseId; identifier: string };
  locationId: LocationId | null;
  tariff: Tariff | null;
  operator: Operator;
  isPersonal: boolean;
  startedAt: string;
}

export const newSession = (world: Pick<World, 'currencies'>, beginning: Beginning): Session => {
  const { id, userId, evse, locationId, tariff, operator, isPersonal, startedAt } = beginning;
  // Home sessions never cost idle fees, whatever their tariff says. The null check also lets
  // TypeScript accept `tariff.idleFeeGracePeriodMinutes` below. With idle fees and no grace period
  // the minutes left are 0; without idle fees they are null.
  const hasIdleFees = !isPersonal && tariff !== null && hasIdleFee(tariff);
  // `isRunning` counts "starting" as running, and `evseFor` shows a session in this status even
  // while its EVSE is still "ready".
  const record: ChargingSession = {
    id,
    status: 'starting',
    isPersonal,
    evseId: evse.identifier,
    locationId,
    summarySeen: false,
    startedAt,
    stoppedAt: null,
    stopReason: null,
    power: 0,
    powerAvg: 0,
    energy: 0,
    duration: 0,
    totalDuration: 0,
    idlePeriod: 0,
    carBatteryPercent: null,
    powerStats: { history: [] },
    currencyId: operator.currencyId,
    currency: { id: operator.currencyId, code: world.currencies[operator.currencyId]?.code ?? '' },
    operatorCountry: operator.country,
    totalAmount: 0,
    arePricesTaxInclusive: tariff?.arePricesTaxInclusive ?? true,
    taxName: 'VAT',
    chargingPeriods: [],
    lastPeriod: null,
    idleFeeEligible: hasIdleFees,
    idleGraceMinutesLeft: hasIdleFees ? (tariff.idleFeeGracePeriodMinutes ?? 0) : null,
    isRemoteStopSupported: true,
    isRemoteStopEnabled: true,
    smartCharging: null,
    smartChargingSchedule: null,
    paymentStatus: 'pending',
    amountDue: 0,
    paymentMethodType: null,
    paymentMethodId: null,
    canChangePaymentMethod: !isPersonal,
    scaPendingTransaction: null,
  };
  // A fresh object for each session, since these sums belong to it alone. They are kept apart from
  // the record's `totalAmount` because they are not rounded.
  const charges = { connectionFee: 0, energyCharges: 0, durationCharges: 0, idleFee: 0, idleSeconds: 0 };
  return {
    record,
    userId,
    evseId: evse.id,
    tariff,
    car: demoCar(),
    charges,
    allowance: null,
    isAuthorised: false,
    hasReceipt: false,
  };
};
