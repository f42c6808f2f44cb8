/*
 * Runs a charging session at a public EVSE from its start to its payment, as a chain of timed
 * callbacks that change the session's record and the EVSE in place. Starting leads to a wait that
 * polls for the bank and the cable, then to a loop that lets charging time pass in ticks. The
 * driver or a balance that runs short ends that loop, and after a while for the cable the place is
 * free for the next driver. No callback is cancelled: the waiting and charging ones read the
 * record's status again and give up once another path has moved it on.
 */
import type { StopReasonEnum, StartSessionPayload } from '@/backend_client';
import type { Backend } from '../Backend';
import { drawOnAllowance } from '../rules/drawOnAllowance';
import { localTime } from '../rules/localTime';
import { passTime } from '../rules/passTime';
import { boosted, offPeakSchedule, stepAt } from '../rules/schedules';
import { isRunning, type FoundEvse } from '../world/find';
import { newSession } from '../world/newSession';
import { operatorIn } from '../world/operatorOf';
import type { Session } from '../world/Session';
import type { User } from '../world/User';
import { authorise, type Payment } from './authorise';
import { balanceOf, topUpAutomatically } from './wallet';
import { changeEvse } from './changeEvse';
import { later } from './later';
import { passOnReservation, redeemReservation } from './reservation';
import { letGoOfHold, settle } from './settle';
import { uncountedSeconds } from './uncountedSeconds';

// Seconds at the speed of life.
const START = 5;
const TICK = 10;
const STOP = 5;
const CABLE_OUT = 30;
const LATE_CABLE = 120;
/**
 * Checked against the time waited before the current step, so a session whose cable never comes
 * fails at the check 305 seconds after its start.
 */
const PATIENCE = 300;

const tell = ({ broadcast }: Backend, { record, userId }: Session, event: 'SessionChanged' | 'SessionEnded'): void =>
  broadcast.toUser(userId, event, { session: record });

/** Starts a session, which from then on goes its way by itself. */
export const startPublicSession = (
  backend: Backend,
  user: User,
  found: FoundEvse,
  payment: Payment,
  smartCharging?: StartSessionPayload['smartCharging'],
): Session => {
  const { world, clock } = backend;
  const { place, evse } = found;
  const operator = operatorIn(world, place.country);
  const session = newSession(world, {
    id: String(world.nextId()),
    userId: user.profile.id,
    evse,
    locationId: place.details.id,
    tariff: world.tariffs.get(evse.tariffId ?? 0) ?? null,
    operator,
    isPersonal: false,
    startedAt: clock.iso(),
  });
  if (smartCharging?.enabled) {
    session.record.isOptimized = true;
    session.record.smartCharging = { enabled: true, mode: smartCharging.mode };
    if (smartCharging.mode === 'optimised_off_peak_dynamic_pricing') {
      const { top_up_kwh: min_kwh, charge_by_time: departure_time } = smartCharging;
      session.record.smartCharging.target_charge = { min_kwh, departure_time };
      session.record.smartChargingSchedule = offPeakSchedule(session.tariff, departure_time, clock.now(), operator);
    }
  }
  session.record.evseStatus = 'preparing';
  drawOnAllowance(session, user, payment.method, evse.currentType);
  // Runs before the session enters world.sessions, so if this throws, no session is registered and
  // the EVSE keeps its status.
  authorise(backend, user, session, payment);
  announceIdleFee(backend, session, found);
  world.sessions.set(session.record.id, session);
  // Marks the driver's own reservation here as done and clears it from the EVSE. It doesn't go
  // through endReservation, which would make the place available and hand it to the next in the
  // queue.
  redeemReservation(backend, user, found);
  changeEvse(backend, found, { status: 'preparing', startedAt: clock.iso() });
  awaitCar(backend, session, found);
  return session;
};

/** Tells the idle fee before any is owed: a copy of the session works it out. */
const announceIdleFee = (backend: Backend, session: Session, found: FoundEvse): void => {
  // Works on a deep copy, so that only the three fields below reach the real session and its
  // charging periods stay as they are. structuredClone throws on functions, so a Session has to
  // hold plain data.
  const trial = structuredClone(session);
  passStretch(backend, trial, found, 0);
  const { idleFeePrice, idlePricingPeriodInMinutes, lastPeriod } = trial.record;
  Object.assign(session.record, { idleFeePrice, idlePricingPeriodInMinutes, lastPeriod });
};

/**
 * At the EVSE named by startsEarlyAt the cable counts as plugged in only after 120 seconds;
 * elsewhere it does so at once. With plugIn off it never does, and the wait ends in a timeout.
 */
const isCableIn = ({ world: { drivers } }: Backend, { evseId }: Session, waited: number): boolean =>
  drivers.plugIn && (evseId !== drivers.startsEarlyAt || waited >= LATE_CABLE);

/** Waits for the bank and for the cable; without either the session fails. */
const awaitCar = (backend: Backend, session: Session, found: FoundEvse, waited = 0): void => {
  const { record } = session;
  // Evaluated again at each check, because the pending transaction can be cleared between two of
  // them.
  const isReady = (seconds: number) => !record.scaPendingTransaction && isCableIn(backend, session, seconds);
  const status = record.scaPendingTransaction || isReady(waited) ? 'starting' : 'waiting_for_start';
  // The driver hears of the first round and of a change of status, not of each 5-second check.
  const isNews = waited === 0 || status !== record.status;
  record.status = status;
  if (isNews) tell(backend, session, 'SessionChanged');

  later(backend, session, START, () => {
    // A driver who ends the session meanwhile sets it to 'stopping'; this check then stops the
    // polling, and endPublicSession's own callback finishes the session.
    if (record.status !== 'starting' && record.status !== 'waiting_for_start') return;
    // Read before the hold is let go, since letGoOfHold can clear scaPendingTransaction. A failed
    // transaction ends the wait at this check, without using up the remaining patience.
    const payment = record.scaPendingTransaction?.status;
    if (isReady(waited + START)) {
      Object.assign(record, { status: 'active', evseStatus: 'charging' });
      // Zero seconds let no time pass, but work out the record's first values under the new status
      // before the driver is told.
      passStretch(backend, session, found, 0);
      tell(backend, session, 'SessionChanged');
      changeEvse(backend, found, { status: 'charging' });
      live(backend, session, found);
    } else if (payment === 'failed' || waited >= PATIENCE) {
      record.stopReason = payment ? 'pre_authorization_failed' : 'timeout';
      Object.assign(record, { status: 'failed', evseStatus: 'available', stoppedAt: backend.clock.iso() });
      // Nothing was charged, so the held money is released without settle, and the payment status
      // isn't touched here.
      letGoOfHold(backend, session);
      tell(backend, session, 'SessionChanged');
      tell(backend, session, 'SessionEnded');
      free(backend, session, found);
    } else awaitCar(backend, session, found, waited + START);
  });
};

/**
 * The one way in which time passes for a session here. The status decides part of the outcome: a
 * finished session counts as paused, so callers have to set the status before they call.
 */
const passStretch = ({ clock, world }: Backend, session: Session, { place, evse }: FoundEvse, seconds: number): void =>
  passTime(session, {
    seconds,
    now: clock.now(),
    local: localTime(clock.now(), operatorIn(world, place.country).timeZone),
    lead: clock.lead(seconds),
    charger: { type: evse.currentType, maxPower: evse.maxPower },
    isPaused: world.drivers.isCarPaused || session.record.status === 'finished',
  });

/**
 * One tick of charging, which schedules the next one itself. A session that is running but not
 * active lets no time pass, yet keeps the loop alive; one that is stopping or over ends it.
 */
const live = (backend: Backend, session: Session, found: FoundEvse): void =>
  later(backend, session, TICK, () => {
    const { record, userId } = session;
    if (!isRunning(session) || record.status === 'stopping') return;
    if (record.status === 'active') {
      const before = record.totalAmount;
      passStretch(backend, session, found, TICK);
      // No power during a waiting step of the schedule still counts as 'charging'. 'suspendedEV'
      // is left for a car that draws nothing outside such a step.
      const isWaiting = stepAt(record.smartChargingSchedule, backend.clock.now()) === 'waiting';
      record.evseStatus = record.power > 0 || isWaiting ? 'charging' : 'suspendedEV';
      tell(backend, session, 'SessionChanged');
      showOnMap(backend, session, found);
      // The session stops while the balance still covers it, unless an automatic top-up fills the balance.
      const next = { amount: 2 * record.totalAmount - before, currencyId: record.currencyId };
      // Without a known user nothing is short, and the session goes on. The balance is the payer
      // only when neither a method id nor a method type is set.
      const payer = backend.world.users.get(userId);
      const paysFromBalance = record.paymentMethodId === null && record.paymentMethodType === null;
      const isShort = payer && paysFromBalance && next.amount > balanceOf(payer, next.currencyId);
      // Expects the next tick to cost as much as this one. If the amount went from 4.00 to 4.50,
      // the next is 5.00: a balance of 4.80 is short, and the session stops at 4.50 unless the
      // top-up succeeds.
      if (isShort && !topUpAutomatically(backend, payer, next)) {
        finish(backend, session, found, 'balance_exceeded');
        return;
      }
    }
    live(backend, session, found);
  });

/** Others see whether the car still draws power, and how full it is. */
const showOnMap = (backend: Backend, { record }: Session, found: FoundEvse): void => {
  const { evse, place } = found;
  if (evse.status !== record.evseStatus) changeEvse(backend, found, { status: record.evseStatus });
  const percent = record.carBatteryPercent ?? null;
  // Tells the battery level only when it enters another band of 5 percent: 42 to 44 is silent, 44
  // to 45 is told. An EVSE without a level counts as 0, so a first level below 5 is silent too.
  if (percent === null || Math.floor(percent / 5) === Math.floor((evse.socPercent ?? 0) / 5)) return;
  evse.socPercent = percent;
  const payload = { location_id: place.details.id, evse_id: evse.id, soc_percent: percent };
  backend.broadcast.toAll('EVSEChargingPercentageChanged', payload);
};

/** Lets the car charge at once, in place of waiting for the cheap hours. */
export const boostPublicSession = (backend: Backend, session: Session): void => {
  const { record } = session;
  // The charging loop reads the schedule at its next tick, so nothing has to be restarted.
  record.smartChargingSchedule = boosted(record.smartChargingSchedule, backend.clock.now());
  Object.assign(record, { isOptimized: false, smartCharging: { enabled: false } });
  tell(backend, session, 'SessionChanged');
};

/** Ends the session for its driver. A second call changes nothing. */
export const endPublicSession = (backend: Backend, session: Session, found: FoundEvse): void => {
  const { record } = session;
  if (!isRunning(session) || record.status === 'stopping') return;
  // Has to be read before the status is overwritten. A session still waiting for its start has no
  // car at the cable, so its EVSE is freed at once instead of going through 'finishing'.
  const hasCar = record.status !== 'waiting_for_start';
  record.status = 'stopping';
  tell(backend, session, 'SessionChanged');
  later(backend, session, STOP, () => finish(backend, session, found, 'standard_stop', hasCar));
};

const finish = (
  backend: Backend,
  session: Session,
  found: FoundEvse,
  stopReason: StopReasonEnum,
  hasCar = true,
): void => {
  const { record } = session;
  // A stop can fall between two ticks. The seconds since the last one are passed while the status
  // still isn't 'finished', as afterwards they would count as paused.
  const rest = uncountedSeconds(backend, session);
  if (rest > 0) passStretch(backend, session, found, rest);
  const stoppedAt = backend.clock.iso();
  const evseStatus = hasCar ? 'finishing' : 'available';
  Object.assign(record, { status: 'finished', evseStatus, stopReason, stoppedAt, power: 0 });
  // Without a car there is no idling, so the held money is released at once.
  if (!record.chargingPeriods?.length) record.idleFeeEligible = false;
  // While the car stays, and idle fees run, the amount can still grow.
  if (record.idleFeeEligible) passStretch(backend, session, found, 0);
  else settle(backend, session);
  tell(backend, session, 'SessionChanged');
  tell(backend, session, 'SessionEnded');
  if (!hasCar) return free(backend, session, found);
  // The place stays taken until the cable is out; free makes it available.
  changeEvse(backend, found, { status: 'finishing' });
  awaitCableOut(backend, session, found);
};

/**
 * Called first with waited at 10, so its callbacks run 10, 20 and 30 seconds after the end, and
 * the third frees the place. Idle time is added in each of them, the last included, before the
 * money is taken.
 */
const awaitCableOut = (backend: Backend, session: Session, found: FoundEvse, waited = TICK): void =>
  later(backend, session, TICK, () => {
    const { record } = session;
    if (record.idleFeeEligible) {
      passStretch(backend, session, found, TICK);
      tell(backend, session, 'SessionChanged');
    }
    if (waited < CABLE_OUT) return awaitCableOut(backend, session, found, waited + TICK);
    free(backend, session, found);
    // Without idle fees finish has already settled the session; a second settling would take the
    // money again.
    if (!record.idleFeeEligible) return;
    Object.assign(record, { idleFeeEligible: false, evseStatus: 'available' });
    settle(backend, session);
    // Told a second time, because the amount and the payment have changed since finish told it.
    tell(backend, session, 'SessionEnded');
  });

const free = (backend: Backend, { userId, evseId, record }: Session, found: FoundEvse): void => {
  // A Map keeps the order of insertion, so the last match is the newest session at this EVSE. If
  // that is another one, the place stays with it, and only the driver's restriction is lifted.
  const latest = [...backend.world.sessions.values()].filter((each) => each.evseId === evseId).at(-1);
  // The driver may have started again without touching the cable.
  if (latest?.record === record) {
    changeEvse(backend, found, { status: 'available' });
    passOnReservation(backend, found);
  }
  backend.broadcast.toUser(userId, 'ReservationRestrictionLifted', {});
};
