import type { InstallerEvents, PublicEvents, UserEvents } from './eventPayloads';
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

type Payloads = PublicEvents & UserEvents & InstallerEvents;

/** An event's name; what it carries exists for the compiler only. */
export interface EventOf<Payload> {
  readonly name: string;
  readonly payload?: Payload;
}

const event = <Name extends keyof Payloads>(name: Name): EventOf<Payloads[Name]> => ({ name });

// The operations that a subscription offers, by kind of channel.

export const publicOperations = {
  listenToLocationChanged: event(LocationEvents.LocationChanged),
  listenToEVSEAvailable: event(LocationEvents.EVSEBecameAvailable),
  listenToEVSEUnavailable: event(LocationEvents.EVSEBecameUnavailable),
  listenToEVSEChargingPercentageChanged: event(LocationEvents.EVSEChargingPercentageChanged),
};

export const userOperations = {
  listenToSessionChanged: event(SessionEvents.SessionChanged),
  listenToSessionEnded: event(SessionEvents.SessionEnded),
  listenToSessionStatusErrorCode: event(SessionEvents.SessionStatusErrorCode),
  listenToAllSessionReceiptsAreIssued: event(SessionEvents.AllSessionReceiptsAreIssued),
  listenToAutochargeAuthorizationDetected: event(SessionEvents.AutochargeAuthorizationDetected),
  listenToReservationChanged: event(ReservationEvents.ReservationChanged),
  listenToReservationRestrictionLifted: event(ReservationEvents.ReservationRestrictionLifted),
  listenToBalanceChanged: event(BalanceEvents.BalanceUpdated),
  listenToVerificationProfileComplete: event(ProfileEvents.VerificationComplete),
  listenToRegisteredRfId: event(RfIdEvents.RfidCardRead),
  listenToSubscriptionUpdated: event(SubscriptionEvents.UserSubscriptionUpdated),

  listenToPersonalEVSEStatusChange: event(PersonalChargeEvents.PersonalEVSEStatusChange),
  listenToPersonalChargePointStatusChange: event(PersonalChargeEvents.PersonalChargePointStatusChange),
  listenToPersonalChargePointBecameAvailable: event(PersonalChargeEvents.PersonalChargePointBecameAvailable),
  listenToPersonalChargePointBecameUnavailable: event(PersonalChargeEvents.PersonalChargePointBecameUnavailable),
  listenToPersonalChargePointRebootTimedout: event(PersonalChargeEvents.PersonalChargePointRebootTimedout),
  listenToUnlockConnectorStatusChanged: event(PersonalChargeEvents.UnlockConnectorStatusChanged),
  listenToPersonalChargePointShareAccepted: event(PersonalChargeEvents.PersonalChargePointShareAccepted),
  listenToPersonalChargePointShareRequested: event(PersonalChargeEvents.PersonalChargePointShareRequested),
  listenToPersonalChargePointShareDeletedNotifyMember: event(
    PersonalChargeEvents.PersonalChargePointShareDeletedNotifyMember,
  ),
  listenToPersonalChargePointShareDeletedNotifyOwner: event(
    PersonalChargeEvents.PersonalChargePointShareDeletedNotifyOwner,
  ),
};

export const installerOperations = {
  listenToBleInstallerChargePointChange: event(BLEInstallerEvents.BleInstallerChargePointChange),
  listenToBleInstallerChargePointUnauthorizedChange: event(
    BLEInstallerEvents.BleInstallerChargePointUnauthorizedChange,
  ),
};
