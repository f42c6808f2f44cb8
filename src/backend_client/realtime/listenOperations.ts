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
import {
  BalanceEvents,
  BLEInstallerEvents,
  LocationEvents,
  PersonalChargeEvents,
  ProfileEvents,
  ReservationEvents,
  RfIdEvents,
  SessionEvents,
  SubscriptionEvents,
} from './events';

/** An event's name; what it carries exists for the compiler only. */
export interface EventOf<Payload> {
  readonly name: string;
  readonly payload?: Payload;
}

const event = <Payload>(name: string): EventOf<Payload> => ({ name });

interface EvseAvailability {
  location_id: LocationId;
  evse_id: EvseId;
  reservation_id: number | null;
}

// The operations that a subscription offers, by kind of channel.

export const publicOperations = {
  listenToLocationChanged: event<{ location_id: LocationId }>(LocationEvents.LocationChanged),
  listenToEVSEAvailable: event<EvseAvailability>(LocationEvents.EVSEBecameAvailable),
  listenToEVSEUnavailable: event<EvseAvailability>(LocationEvents.EVSEBecameUnavailable),
  listenToEVSEChargingPercentageChanged: event<{ location_id: LocationId; evse_id: EvseId; soc_percent: number }>(
    LocationEvents.EVSEChargingPercentageChanged,
  ),
};

export const userOperations = {
  listenToSessionChanged: event<{ session: ChargingSession }>(SessionEvents.SessionChanged),
  listenToSessionEnded: event<{ session: ChargingSession }>(SessionEvents.SessionEnded),
  listenToSessionStatusErrorCode: event<{ error_code: EvseErrorCodeEnum }>(SessionEvents.SessionStatusErrorCode),
  listenToAllSessionReceiptsAreIssued: event<{ sessionId: SessionId; receiptUrl: Address }>(
    SessionEvents.AllSessionReceiptsAreIssued,
  ),
  listenToAutochargeAuthorizationDetected: event<{ idTag: { id: number } }>(
    SessionEvents.AutochargeAuthorizationDetected,
  ),
  listenToReservationChanged: event<{ reservation: ActiveReservation }>(ReservationEvents.ReservationChanged),
  listenToReservationRestrictionLifted: event<unknown>(ReservationEvents.ReservationRestrictionLifted),
  listenToBalanceChanged: event<{ balance: Amount; currency: { id: CurrencyId } }>(BalanceEvents.BalanceUpdated),
  listenToVerificationProfileComplete: event<{ type: ResendVerifyTypeEnum }>(ProfileEvents.VerificationComplete),
  /** Without a card: it already belongs to someone. */
  listenToRegisteredRfId: event<{ rfidCard?: RfIdTag }>(RfIdEvents.RfidCardRead),
  listenToSubscriptionUpdated: event<{ updatedUserSubscription?: UserSubscription }>(
    SubscriptionEvents.UserSubscriptionUpdated,
  ),

  listenToPersonalEVSEStatusChange: event<{ evse: PersonalChargePointEvse }>(
    PersonalChargeEvents.PersonalEVSEStatusChange,
  ),
  listenToPersonalChargePointStatusChange: event<{ chargePoint: PersonalChargePoint }>(
    PersonalChargeEvents.PersonalChargePointStatusChange,
  ),
  listenToPersonalChargePointBecameAvailable: event<{ chargePoint: PersonalChargePoint }>(
    PersonalChargeEvents.PersonalChargePointBecameAvailable,
  ),
  listenToPersonalChargePointBecameUnavailable: event<{ chargePointId: ChargerId }>(
    PersonalChargeEvents.PersonalChargePointBecameUnavailable,
  ),
  listenToPersonalChargePointRebootTimedout: event<{ chargePoint: PersonalChargePoint }>(
    PersonalChargeEvents.PersonalChargePointRebootTimedout,
  ),
  listenToUnlockConnectorStatusChanged: event<UnlockConnectorResult>(PersonalChargeEvents.UnlockConnectorStatusChanged),
  listenToPersonalChargePointShareAccepted: event<{ chargePoint: PersonalChargePoint }>(
    PersonalChargeEvents.PersonalChargePointShareAccepted,
  ),
  listenToPersonalChargePointShareRequested: event<{ chargePointId: ChargerId; share: PersonalChargePointShare }>(
    PersonalChargeEvents.PersonalChargePointShareRequested,
  ),
  listenToPersonalChargePointShareDeletedNotifyMember: event<{ chargePointId: ChargerId }>(
    PersonalChargeEvents.PersonalChargePointShareDeletedNotifyMember,
  ),
  listenToPersonalChargePointShareDeletedNotifyOwner: event<{ chargePointId: ChargerId; shareId: number }>(
    PersonalChargeEvents.PersonalChargePointShareDeletedNotifyOwner,
  ),
};

export const installerOperations = {
  listenToBleInstallerChargePointChange: event<{ chargePoint: InstallerChargePoint }>(
    BLEInstallerEvents.BleInstallerChargePointChange,
  ),
  listenToBleInstallerChargePointUnauthorizedChange: event<{ chargePoint: InstallerChargePoint }>(
    BLEInstallerEvents.BleInstallerChargePointUnauthorizedChange,
  ),
};
