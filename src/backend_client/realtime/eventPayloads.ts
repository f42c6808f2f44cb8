/*
 * Declares, for the compiler only, what a handler receives for each event, in one interface for
 * each kind of channel. The keys are the exact event names, and listenOperations looks payload
 * types up by them, so a key here and the name in events.ts have to agree to the letter. What is
 * checked at run time is the shape given in listenOperations, which is written separately and has
 * to be kept in step with these types.
 */
import type { EvseErrorCodeEnum, ResendVerifyTypeEnum } from '../enumerations';
import type { RfIdTag } from '../records/cards';
import type { Address, Amount, ChargerId, CurrencyId, EvseId, LocationId, SessionId } from '../records/forms';
import type {
  PersonalChargePoint,
  PersonalChargePointEvse,
  PersonalChargePointShare,
  UnlockConnectorResult,
} from '../records/home_charging';
import type { InstallerChargePoint } from '../records/installer';
import type { ActiveReservation } from '../records/locations';
import type { ChargingSession } from '../records/sessions';
import type { UserSubscription } from '../records/subscriptions';

// What each event carries, by its name and kind of channel.

interface EvseChange {
  /**
   * Snake case here and camel case in most user events are both deliberate spellings to keep: the
   * shapes use the same keys, such as location_id and chargePointId.
   */
  location_id: LocationId;
  evse_id: EvseId;
  /**
   * Can be null, so a handler has to test it before using it as an id.
   */
  reservation_id: number | null;
}

/** For everyone, on "locations". */
export interface PublicEvents {
  LocationChanged: { location_id: LocationId };
  EVSEBecameAvailable: EvseChange;
  EVSEBecameUnavailable: EvseChange;
  /**
   * Has soc_percent in place of a reservation, and therefore doesn't extend EvseChange.
   */
  EVSEChargingPercentageChanged: { location_id: LocationId; evse_id: EvseId; soc_percent: number };
}

/** For one user. A leading dot belongs to the name. */
export interface UserEvents {
  SessionChanged: { session: ChargingSession };
  SessionEnded: { session: ChargingSession };
  SessionStatusErrorCode: { error_code: EvseErrorCodeEnum };
  AllSessionReceiptsAreIssued: { sessionId: SessionId; receiptUrl: Address };
  AutochargeAuthorizationDetected: { idTag: { id: number } };
  ReservationChanged: { reservation: ActiveReservation };
  /**
   * A payload without members: the event itself is the whole message.
   */
  ReservationRestrictionLifted: Record<string, never>;
  BalanceUpdated: { balance: Amount; currency: { id: CurrencyId } };
  VerificationComplete: { type: ResendVerifyTypeEnum };
  /** Without a card: the one that was read belongs to someone else. */
  RfidCardRead: { rfidCard?: RfIdTag };
  /**
   * The subscription may be absent, so handlers must not read its plan or status untested.
   */
  UserSubscriptionUpdated: { updatedUserSubscription?: UserSubscription };
  PersonalEVSEStatusChange: { evse: PersonalChargePointEvse };
  PersonalChargePointStatusChange: { chargePoint: PersonalChargePoint };
  PersonalChargePointBecameAvailable: { chargePoint: PersonalChargePoint };
  /**
   * Brings only the id, unlike the event for becoming available, which brings the whole charger.
   */
  PersonalChargePointBecameUnavailable: { chargePointId: ChargerId };
  PersonalChargePointRebootTimedout: { chargePoint: PersonalChargePoint };
  UnlockConnectorStatusChanged: UnlockConnectorResult;
  '.PersonalChargePointShareRequested': { chargePointId: ChargerId; share: PersonalChargePointShare };
  '.PersonalChargePointShareAccepted': { chargePoint: PersonalChargePoint };
  '.PersonalChargePointShareDeletedNotifyMember': { chargePointId: ChargerId };
  '.PersonalChargePointShareDeletedNotifyOwner': { chargePointId: ChargerId; shareId: number };
}

/** For users who configure a charger over Bluetooth. */
export interface InstallerEvents {
  /**
   * Both installer events carry the same payload, so only the operation that a handler is
   * registered with tells them apart.
   */
  BleInstallerChargePointUnauthorizedChange: { chargePoint: InstallerChargePoint };
  BleInstallerChargePointChange: { chargePoint: InstallerChargePoint };
}
