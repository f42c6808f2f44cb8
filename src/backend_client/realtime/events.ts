/*
 * Groups the event names by subject, for use as the first argument of event() in listenOperations.
 * A name listed here gets a listening operation only once it also has a payload type in
 * eventPayloads and an entry in one of the operation tables. Most groups come from enumeration;
 * the home-charging one is written out because some of its values differ from their keys by a
 * leading dot.
 */
import { enumeration } from '../enumeration';

export const LocationEvents = enumeration(
  'LocationChanged',
  'EVSEBecameAvailable',
  'EVSEBecameUnavailable',
  'LocationImageChanged',
  'EVSEChargingPercentageChanged',
);

export const SessionEvents = enumeration(
  'SessionEnded',
  'SessionChanged',
  'ReservationChanged',
  'SessionStatusErrorCode',
  'AllSessionReceiptsAreIssued',
  'AutochargeAuthorizationDetected',
);

/**
 * ReservationChanged stands in the session group too. Both are the same event, and the operation
 * table takes it from this group.
 */
export const ReservationEvents = enumeration('ReservationChanged', 'ReservationRestrictionLifted');

export const BalanceEvents = enumeration('BalanceUpdated');

export const ProfileEvents = enumeration('VerificationComplete');

export const RfIdEvents = enumeration('RfidCardRead');

export const SubscriptionEvents = enumeration('UserSubscriptionUpdated');

/** A leading dot marks an event that the backend sends under its bare name. */
export const PersonalChargeEvents = Object.freeze({
  PersonalEVSEStatusChange: 'PersonalEVSEStatusChange',
  PersonalChargePointStatusChange: 'PersonalChargePointStatusChange',
  PersonalChargePointBecameAvailable: 'PersonalChargePointBecameAvailable',
  PersonalChargePointBecameUnavailable: 'PersonalChargePointBecameUnavailable',
  PersonalChargePointRebootTimedout: 'PersonalChargePointRebootTimedout',
  UnlockConnectorStatusChanged: 'UnlockConnectorStatusChanged',
  PersonalChargePointShareAccepted: '.PersonalChargePointShareAccepted',
  PersonalChargePointShareDeletedNotifyOwner: '.PersonalChargePointShareDeletedNotifyOwner',
  PersonalChargePointShareDeletedNotifyMember: '.PersonalChargePointShareDeletedNotifyMember',
  PersonalChargePointShareRequested: '.PersonalChargePointShareRequested',
} as const);

export const BLEInstallerEvents = enumeration(
  'BleInstallerChargePointUnauthorizedChange',
  'BleInstallerChargePointChange',
);
