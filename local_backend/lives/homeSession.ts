import type { ChargingSession, SmartChargingConfiguration } from '@/backend_client';
import type { Backend } from '../Backend';
import { allowanceFor } from '../rules/allowance';
import { ownersViewOf } from '../world/chargerFor';
import { localTime } from '../rules/localTime';
import { gathersFees } from '../rules/gathersFees';
import { passTime } from '../rules/passTime';
import { isBalanceAlone, ownPayer } from '../rules/payers';
import { boosted, endedAt, homeSchedule } from '../rules/schedules';
import { toCents } from '../rules/toCents';
import type { HomeCharger } from '../world/HomeCharger';
import { newSession } from '../world/newSession';
import { operatorOfUser } from '../world/operatorOf';
import type { Session } from '../world/Session';
import type { User } from '../world/User';
import { changeHomeEvse } from './homeCharger';
import { later } from './later';
import { settle } from './settle';
import { uncountedSeconds } from './uncountedSeconds';

// Seconds at the speed of life.
const START = 5;
const TICK = 10;
const STOP = 5;
const CABLE_OUT = 30;
const RANDOMISED_DELAY = 420;

/** Sends the session's figures to its driver and, if that is a guest of the house, to the charger's owner. */
const tell = ({ broadcast, world }: Backend, session: Session, { ownerId }: HomeCharger): void => {
  const { record, userId } = session;
  broadcast.toUser(userId, 'SessionChanged', { session: record });
  if (ownerId !== null && ownerId !== userId) {
    broadcast.toUser(ownerId, 'SessionChanged', { session: ownersViewOf(world, session) });
  }
};

export const startHomeSession = (
  backend: Backend,
  user: User,
  charger: HomeCharger,
  smartCharging?: SmartChargingConfiguration,
): Session => {
  const { world, clock } = backend;
  const { record: chargePoint } = charger;
  const [evse] = chargePoint.evses;
  if (!evse) throw new Error(`Charger ${charger.id} has no EVSE.`);
  const session = newSession(world, {
    id: String(world.nextId()),
    userId: user.profile.id,
    evse,
    locationId: chargePoint.location_id,
    tariff: world.tariffs.get(evse.tariff?.id ?? 0) ?? null,
    operator: operatorOfUser(world, user),
    isPersonal: true,
    startedAt: clock.iso(),
  });
  const configuration = smartCharging ?? chargePoint.smart_charging ?? null;
  Object.assign(session.record, {
    isOwner: true,
    electricityCostCurrencyId: chargePoint.electricity_cost_currency_id,
    canToggleReimbursementEligibility: chargePoint.has_electricity_tax_reimbursement,
    reimbursementEligibility: chargePoint.has_electricity_tax_reimbursement,
    smartCharging: configuration,
    smartChargingSchedule: homeSchedule(
      configuration?.enabled ? configuration : {},
      clock.now(),
      chargePoint.timezone ?? 'Europe/Berlin',
    ),
  });
  if (chargePoint.randomised_delay_enabled && smartCharging?.enabled !== false) delay(session.record, clock.now());
  if (session.tariff) chooseHowToPay(backend, user, session);
  world.sessions.set(session.record.id, session);
  charger.session = session;
  later(backend, session, START, () => {
    if (session.record.status !== 'starting') return;
    session.record.status = 'active';
    passStretch(backend, session, charger, 0);
    changeHomeEvse(backend, charger, 'charging');
    tell(backend, session, charger);
    live(backend, session, charger);
  });
  return session;
};

/** Delays the start a little, so that the cars of a street don't all begin in the same second. */
const delay = (record: ChargingSession, now: number): void => {
  record.randomisedDelay = RANDOMISED_DELAY;
  const [first, ...others] = record.smartChargingSchedule ?? [];
  if (!first || first.type === 'waiting') return;
  const begin = { ...first, timestamp: new Date(now + RANDOMISED_DELAY * 1000).toISOString() };
  record.smartChargingSchedule = [{ timestamp: first.timestamp, type: 'waiting', limit: 0 }, begin, ...others];
};

/** Nobody is asked how to pay at home: a plan with a monthly bill pays, else the default card, else the balance. */
const chooseHowToPay = ({ world }: Backend, user: User, session: Session): void => {
  const { subscription } = user;
  const { record } = session;
  session.allowance = allowanceFor(subscription, 'ac');
  record.isUsingChargingAllowance = session.allowance !== null;
  const card = isBalanceAlone(operatorOfUser(world, user).payments) ? undefined : ownPayer(user);
  if (gathersFees(subscription, 'home')) record.paymentMethodType = 'subscription';
  else
    Object.assign(record, {
      canChangePaymentMethod: true,
      paymentMethodId: card?.id ?? null,
      paymentMethodType: card ? 'card' : null,
    });
};

const passStretch = ({ clock }: Backend, session: Session, charger: HomeCharger, seconds: number): void => {
  const { record } = session;
  const { max_current_a: amperes = 16, timezone, track_electricity_cost: windows = [] } = charger.record;
  passTime(session, {
    seconds,
    now: clock.now(),
    local: localTime(clock.now(), timezone ?? 'Europe/Berlin'),
    lead: clock.lead(seconds),
    charger: { type: 'ac', maxPower: amperes * 690 },
  });
  if (windows[0] && !session.tariff) record.electricityCost = toCents((record.energy / 1000) * windows[0].price);
};

const live = (backend: Backend, session: Session, charger: HomeCharger): void =>
  later(backend, session, TICK, () => {
    const { record } = session;
    if (record.status !== 'active') return;
    passStretch(backend, session, charger, TICK);
    tell(backend, session, charger);
    if (session.car.chargedKwh >= session.car.capacityKwh) endHomeSession(backend, session, charger);
    else live(backend, session, charger);
  });

/** Call it when the charger's smart charging was changed. */
export const rescheduleHomeSession = (backend: Backend, session: Session, charger: HomeCharger): void => {
  const { record } = session;
  record.smartChargingSchedule = homeSchedule(
    record.smartCharging ?? {},
    backend.clock.now(),
    charger.record.timezone ?? 'Europe/Berlin',
  );
  tell(backend, session, charger);
};

export const boostHomeSession = (backend: Backend, session: Session, charger: HomeCharger): void => {
  const { record } = session;
  record.smartChargingSchedule = boosted(record.smartChargingSchedule, backend.clock.now());
  record.smartCharging = { ...record.smartCharging, enabled: false };
  record.randomisedDelay = 0;
  tell(backend, session, charger);
};

/** Ends the session, because its driver asks for it or the car is full. A second call changes nothing. */
export const endHomeSession = (backend: Backend, session: Session, charger: HomeCharger): void => {
  const { record } = session;
  if (record.status !== 'starting' && record.status !== 'active') return;
  record.status = 'stopping';
  changeHomeEvse(backend, charger, 'finishing');
  later(backend, session, STOP, () => {
    const rest = uncountedSeconds(backend, session);
    if (rest > 0) passStretch(backend, session, charger, rest);
    Object.assign(record, {
      status: 'finished',
      stopReason: 'standard_stop',
      stoppedAt: backend.clock.iso(),
      power: 0,
      smartChargingSchedule: endedAt(record.smartChargingSchedule, backend.clock.now()),
    });
    settle(backend, session);
    changeHomeEvse(backend, charger, 'finishing');
    backend.broadcast.toUser(session.userId, 'SessionEnded', { session: record });
    later(backend, session, CABLE_OUT, () => {
      if (charger.session !== session) return;
      changeHomeEvse(backend, charger, 'ready');
      // The demo driver soon comes home again and plugs in; the charger then waits for a tap in the app.
      if (!charger.record.requires_authorization) return;
      later(backend, session, CABLE_OUT, () => {
        if (charger.record.evses[0]?.status === 'ready') changeHomeEvse(backend, charger, 'preparing');
      });
    });
  });
};
