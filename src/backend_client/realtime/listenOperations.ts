/*
 * Ties each event name to its payload type and to the shape that checks it at run time, and
 * collects the results in one table for each kind of channel. BroadcastUpdates gives each table to
 * a channel group, and subscriptionOf turns every entry into a method that takes a handler. When
 * an event arrives, its shape runs first, and the handler is called only if the result isn't
 * UNSOUND.
 */
import { decimal, numberId, optional, possiblyEmpty, record, reference, type Shape, textId } from '../shapes/Shape';
import * as shapes from '../shapes/shapes';
import { userSubscription } from '../shapes/subscriptions';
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

/**
 * The three interfaces share no event name, which the intersection relies on: a name found in two
 * of them would get both payload types merged into one.
 */
type Payloads = PublicEvents & UserEvents & InstallerEvents;

/** The name of an event. The type of its payload exists for the compiler only. */
export interface EventOf<Payload> {
  /**
   * Echo puts its default namespace before a plain name, so "SessionChanged" is listened for as
   * "App\Events\SessionChanged". A leading dot prevents that and is itself removed.
   */
  readonly name: string;
  /** An event with any other payload is ignored. */
  readonly shape: Shape;
  /**
   * Optional so that event() can leave it out; Subscription strips the undefined again with
   * NonNullable when it types the handler.
   */
  readonly payload?: Payload;
}

/**
 * Name is inferred as the literal text, which picks the payload type: BalanceUpdated yields a
 * handler that takes balance and currency. A name without an entry in the payload interfaces
 * doesn't compile. Without a second argument the shape names no members.
 */
const event = <Name extends keyof Payloads>(name: Name, shape = record()): EventOf<Payloads[Name]> => ({
  name,
  shape: possiblyEmpty(shape),
});

/**
 * Shared by all four public operations, so a stricter member here affects each of them, including
 * LocationChanged, whose type lists only location_id.
 */
const evseChange = record({ location_id: numberId, evse_id: reference, reservation_id: reference });
/**
 * For events that bring nothing but the charger's id; those with a further member, such as
 * shareId, have a record of their own.
 */
const ofCharger = record({ chargePointId: numberId });
/**
 * Used by four home-charging events; a charger that fails this shape reaches none of their
 * handlers.
 */
const withCharger = record({ chargePoint: shapes.homeCharger });
const withInstallerCharger = record({ chargePoint: shapes.installerCharger });

// The operations that a subscription offers, by kind of channel.

export const publicOperations = {
  listenToLocationChanged: event(LocationEvents.LocationChanged, evseChange),
  listenToEVSEAvailable: event(LocationEvents.EVSEBecameAvailable, evseChange),
  listenToEVSEUnavailable: event(LocationEvents.EVSEBecameUnavailable, evseChange),
  listenToEVSEChargingPercentageChanged: event(LocationEvents.EVSEChargingPercentageChanged, evseChange),
};

/**
 * The keys are the method names that callers see and may differ from the event:
 * listenToRegisteredRfId waits for RfidCardRead. Each event may stand here only once, because a
 * subscription keeps handlers by event name, and two operations for one event would replace each
 * other's handler.
 */
export const userOperations = {
  listenToSessionChanged: event(SessionEvents.SessionChanged, shapes.withSession),
  listenToSessionEnded: event(SessionEvents.SessionEnded, shapes.withSession),
  listenToSessionStatusErrorCode: event(SessionEvents.SessionStatusErrorCode),
  listenToAllSessionReceiptsAreIssued: event(SessionEvents.AllSessionReceiptsAreIssued, record({ sessionId: textId })),
  listenToAutochargeAuthorizationDetected: event(
    SessionEvents.AutochargeAuthorizationDetected,
    record({ idTag: shapes.numbered }),
  ),
  listenToReservationChanged: event(ReservationEvents.ReservationChanged, shapes.withReservation),
  listenToReservationRestrictionLifted: event(ReservationEvents.ReservationRestrictionLifted),
  listenToBalanceChanged: event(BalanceEvents.BalanceUpdated, record({ balance: decimal, currency: shapes.numbered })),
  listenToVerificationProfileComplete: event(ProfileEvents.VerificationComplete),
  listenToRegisteredRfId: event(RfIdEvents.RfidCardRead, record({ rfidCard: optional(shapes.idTag) })),
  listenToSubscriptionUpdated: event(
    SubscriptionEvents.UserSubscriptionUpdated,
    record({ updatedUserSubscription: userSubscription }),
  ),

  listenToPersonalEVSEStatusChange: event(
    PersonalChargeEvents.PersonalEVSEStatusChange,
    record({ evse: shapes.homeEvse }),
  ),
  listenToPersonalChargePointStatusChange: event(PersonalChargeEvents.PersonalChargePointStatusChange, withCharger),
  listenToPersonalChargePointBecameAvailable: event(
    PersonalChargeEvents.PersonalChargePointBecameAvailable,
    withCharger,
  ),
  listenToPersonalChargePointBecameUnavailable: event(
    PersonalChargeEvents.PersonalChargePointBecameUnavailable,
    ofCharger,
  ),
  listenToPersonalChargePointRebootTimedout: event(PersonalChargeEvents.PersonalChargePointRebootTimedout, withCharger),
  listenToUnlockConnectorStatusChanged: event(PersonalChargeEvents.UnlockConnectorStatusChanged),
  listenToPersonalChargePointShareAccepted: event(PersonalChargeEvents.PersonalChargePointShareAccepted, withCharger),
  listenToPersonalChargePointShareRequested: event(
    PersonalChargeEvents.PersonalChargePointShareRequested,
    record({ chargePointId: numberId, share: shapes.homeChargerShare }),
  ),
  listenToPersonalChargePointShareDeletedNotifyMember: event(
    PersonalChargeEvents.PersonalChargePointShareDeletedNotifyMember,
    ofCharger,
  ),
  listenToPersonalChargePointShareDeletedNotifyOwner: event(
    PersonalChargeEvents.PersonalChargePointShareDeletedNotifyOwner,
    record({ chargePointId: numberId, shareId: numberId }),
  ),
};

/**
 * Offered on each installer channel separately: handlers registered for one charger's channel
 * don't receive the events of another.
 */
export const installerOperations = {
  listenToBleInstallerChargePointChange: event(BLEInstallerEvents.BleInstallerChargePointChange, withInstallerCharger),
  listenToBleInstallerChargePointUnauthorizedChange: event(
    BLEInstallerEvents.BleInstallerChargePointUnauthorizedChange,
    withInstallerCharger,
  ),
};
