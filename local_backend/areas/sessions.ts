/*
 * Handlers for the life of a charging session: start, boost, end, payment, receipt, history and
 * statistics. Each request finds its session or charger in the world and then splits by kind,
 * since personal sessions run on a home charger and others on a public EVSE. The changes over time
 * are made by the imported functions; the handlers mostly pick the session, check the request and
 * answer with its record. That record is the shared, live object, so a change made before
 * answering shows in the answer.
 */
import { mixed, number, object, string } from 'yup';
import type {
  BankTransferTypeEnum,
  OngoingSessionGroup,
  SmartChargingConfiguration,
  StartSessionPayload,
  WalletTypeEnum,
} from '@/backend_client';
import type { Backend } from '../Backend';
import { forUser, type Answers } from '../http/Answers';
import { pageOf } from '../http/pageOf';
import { read } from '../http/read';
import { Refusal } from '../http/Refusal';
import { boostHomeSession, rescheduleHomeSession, endHomeSession, startHomeSession } from '../lives/homeSession';
import { beginSeededPayment, changeMethod, paySession } from '../lives/paySession';
import { boostPublicSession, endPublicSession, startPublicSession } from '../lives/publicSession';
import { receiptUrl } from '../lives/settle';
import { convert } from '../rules/convert';
import { mayPay, methodsOf } from '../rules/payers';
import { usersOf } from '../world/chargerFor';
import { findCharger, findEvse, found, isRunning, sessionOf, type FoundEvse } from '../world/find';
import { operatorOfUser } from '../world/operatorOf';
import type { Session } from '../world/Session';
import type { User } from '../world/User';
import type { World } from '../world/World';
import { isPluggedIn, isUnpaid, refuseStart, type PaymentChoice } from './refuseStart';

/**
 * None of these fields is required, so a start or a payment may leave out the choice of method.
 */
const payment = {
  paymentMethodId: mixed<NonNullable<PaymentChoice>>(),
  walletType: mixed<WalletTypeEnum>(),
  bankTransferType: mixed<BankTransferTypeEnum>(),
};
const start = object({
  evseId: number().required(),
  ...payment,
  smartCharging: mixed<NonNullable<StartSessionPayload['smartCharging']>>(),
});
/**
 * Both ends are optional; endedSessions fills in open bounds.
 */
const period = object({ start_date: string(), end_date: string() });

/**
 * A Map keeps the order of insertion, so findLast on this list gives the session added last.
 * Sorting the list otherwise would change which session counts as the latest.
 */
const ownSessions = (world: World, user: User): Session[] =>
  [...world.sessions.values()].filter(({ userId }) => userId === user.profile.id);

/**
 * With no session the key stays in the answer with null, as undefined would vanish from the JSON.
 */
const answer = (session: Session | undefined) => ({ session: session?.record ?? null });

/** The ended sessions of the days that the query names, newest first. */
const endedSessions = (world: World, user: User, query: unknown): Session[] => {
  // Days are compared as text, which works for dates such as "2026-05-01" because the year comes
  // first. The defaults leave the range open: every such date sorts after "" and before "9999".
  const { start_date: from = '', end_date: to = '9999' } = read(period, query);
  return ownSessions(world, user)
    .filter((session) => !isRunning(session))
    .filter(({ record }) => {
      // "2026-05-01T22:10:00Z" is cut to "2026-05-01", so the last day of the range is included
      // whole. A session without a start time gets "" and is listed only if the query has no start
      // date.
      const day = record.startedAt?.slice(0, 10) ?? '';
      return day >= from && day <= to;
    })
    .reverse();
};

const historyEntry = (world: World, { record }: Session) => {
  // The spread copies the record, so the live session keeps its power data. The two undefined keys
  // override the copied ones and drop out of the JSON.
  const session = { ...record, amount: record.totalAmount, powerStats: undefined, smartChargingSchedule: undefined };
  // "Home" stands in whenever no place is found, be it for a missing location id or an unknown
  // one.
  const address = world.places.get(record.locationId ?? 0)?.details.description;
  return { session, address: address ?? 'Home' };
};

/**
 * Sums first and rounds once: energies of 12,000 and 340 make 12.34, shown as "12.3 kWh", or "12,3
 * kWh" with a comma as the point. An empty list gives "0.0 kWh".
 */
const kwh = (sessions: Session[], point: string): string =>
  `${(sessions.reduce((sum, { record }) => sum + record.energy, 0) / 1000).toFixed(1).replace('.', point)} kWh`;

/**
 * The new configuration is stored for either kind of session, but only a home session whose
 * charger is found gets a new schedule.
 */
const reschedule = (backend: Backend, session: Session, smartCharging: SmartChargingConfiguration): void => {
  session.record.smartCharging = smartCharging;
  const charger = session.record.isPersonal ? findCharger(backend.world, session.evseId) : undefined;
  if (charger) rescheduleHomeSession(backend, session, charger);
};

const boost = (backend: Backend, session: Session): void => {
  const charger = session.record.isPersonal ? findCharger(backend.world, session.evseId) : undefined;
  if (charger) boostHomeSession(backend, session, charger);
  else boostPublicSession(backend, session);
};

/**
 * Gives back the user's running session at this EVSE or starts a new one. The order matters: the
 * payment method is settled first, then refuseStart judges it, and only then does the session
 * begin.
 */
const startAtPublic = (backend: Backend, user: User, evse: FoundEvse, body: unknown): Session => {
  const { smartCharging, ...details } = read(start, body);
  const latest = ownSessions(backend.world, user).findLast(({ evseId }) => evseId === evse.evse.id);
  // A repeated start must not open a second session, so the running one is returned without the
  // checks below. Smart charging switched off in the request means charging at once, hence the
  // boost.
  if (latest && isRunning(latest)) {
    if (smartCharging?.enabled === false) boost(backend, latest);
    return latest;
  }
  // A driver who starts again without touching the cable pays as before.
  const methodBefore = isPluggedIn(evse.evse) ? latest?.record.paymentMethodId : null;
  // An explicit choice wins over the earlier method. If the last session here used method 201 and
  // the cable is still in, a start without a choice uses 201; with the cable out it stays
  // undefined.
  const paymentMethodId = details.paymentMethodId ?? methodBefore ?? undefined;
  // Its result isn't used: it stops a start by throwing, so it has to come before
  // startPublicSession.
  refuseStart(backend, user, evse, paymentMethodId);
  const method = methodsOf(user).find(({ id }) => id === paymentMethodId);
  const typeOfSaved = method?.methodType === 'subscription' ? method.methodType : 'card';
  // A choice given as text is itself the type. A numeric id is looked up among the user's methods:
  // a subscription keeps its type, any other counts as "card", and an id that isn't found gives
  // null.
  const type = typeof paymentMethodId === 'string' ? paymentMethodId : method ? typeOfSaved : null;
  return startPublicSession(backend, user, evse, { ...details, method, type }, smartCharging);
};

export const sessionsArea = {
  getProfileSessionHistory: forUser(({ user, query }, { world }) => {
    // The list is cut to one page first, so entries are built only for the sessions that go out.
    const { data, lastPage } = pageOf(endedSessions(world, user, query), query);
    return { data: data.map((session) => historyEntry(world, session)), lastPage };
  }),

  getProfileSessionStats: forUser(({ user, query }, { world }) => {
    // Uses the same selection as the history, so totals and list agree for the same dates.
    const sessions = endedSessions(world, user, query);
    const { currencyId, country, localization } = operatorOfUser(world, user);
    const point = localization.decimal_separator === 'comma' ? ',' : '.';
    // Sessions may be in different currencies, so each total is converted to that of the user's
    // operator before it is added.
    const cost = sessions.reduce(
      (sum, { record }) => sum + convert(record.totalAmount, record.currencyId, currencyId),
      0,
    );
    // Only the sum is rounded, to two decimals: 12.3456 becomes 12.35. Rounding each session would
    // let the errors add up.
    return {
      totalCost: { amount: Math.round(cost * 100) / 100, currencyId, operatorCountry: country },
      energy: {
        all_kwh: kwh(sessions, point),
        personal_kwh: kwh(
          sessions.filter(({ record }) => record.isPersonal),
          point,
        ),
        public_kwh: kwh(
          sessions.filter(({ record }) => !record.isPersonal),
          point,
        ),
      },
    };
  }),

  getSessionActive: forUser(({ user }, { world }) => answer(ownSessions(world, user).findLast(isRunning))),
  getSessionUnpaid: forUser(({ user }, { world }) => answer(ownSessions(world, user).findLast(isUnpaid))),
  getSessionIdleFeeEligible: forUser(({ user }, { world }) =>
    answer(ownSessions(world, user).findLast(({ record }) => record.idleFeeEligible && record.status === 'finished')),
  ),

  getSessionOngoing: forUser(({ user }, { world }) => {
    // Collects the records by place; the groups come out in the order in which their first session
    // was added.
    const groups = new Map<number, OngoingSessionGroup>();
    for (const session of ownSessions(world, user)) {
      const { locationId, isPersonal, summarySeen } = session.record;
      // The null check also narrows the type, so that the location id can serve as the key below.
      if (!isRunning(session) || isPersonal || summarySeen || locationId === null) continue;
      // The first session of a place creates its group. Later ones find it and extend the same
      // array, for which the set below changes nothing.
      const group = groups.get(locationId) ?? { locationId, sessions: [] };
      group.sessions.push(session.record);
      groups.set(locationId, group);
    }
    return [...groups.values()];
  }),

  createSessionStart: forUser(({ body, user }, backend) => {
    const { evseId, smartCharging } = read(start, body);
    // The id may belong to a public EVSE or to a home charger. The public one is tried first, and
    // all that follows the return concerns home chargers.
    const evse = findEvse(backend.world, evseId);
    if (evse) return { session: startAtPublic(backend, user, evse, body).record };

    const charger = found(findCharger(backend.world, evseId));
    // This check comes before those on the charger's state, so someone who isn't among its users
    // learns nothing about whether it is connected or in use.
    if (!usersOf(charger).includes(user.profile.id)) throw new Refusal(408, 'You may not charge here.');
    if (charger.record.evses[0]?.status === 'no_connection') throw new Refusal(404, 'This charger is not connected.');
    // The charger can still hold a session that has ended; only a running one blocks others or is
    // handed back.
    const running = charger.session && isRunning(charger.session) ? charger.session : undefined;
    if (running && running.userId !== user.profile.id) throw new Refusal(404, 'This charger is in use.');
    if (running && smartCharging?.enabled === false) boost(backend, running);
    // The same user starting again gets the running session, as at a public EVSE.
    return { session: (running ?? startHomeSession(backend, user, charger, smartCharging)).record };
  }),

  optionsSessionStart: forUser(({ body, user }, backend) => {
    // Runs the checks of a public start without starting anything. For a home charger it is enough
    // that it exists.
    const { evseId, paymentMethodId } = read(start, body);
    const evse = findEvse(backend.world, evseId);
    if (evse) refuseStart(backend, user, evse, paymentMethodId);
    else found(findCharger(backend.world, evseId));
  }),

  createSessionEnd: forUser(({ path, user }, backend) => {
    const session = sessionOf(backend.world, user.profile.id, path['session_id'] ?? '');
    // The kind of session decides where its id is looked up: among the home chargers or among the
    // public EVSEs.
    if (session.record.isPersonal) endHomeSession(backend, session, found(findCharger(backend.world, session.evseId)));
    else endPublicSession(backend, session, found(findEvse(backend.world, session.evseId)));
    return { session: session.record };
  }),

  createSessionPay: forUser(({ path, body, user }, backend) => {
    const session = sessionOf(backend.world, user.profile.id, path['session_id'] ?? '');
    return { session: paySession(backend, user, session, read(object(payment), body)) };
  }),

  getSessionBySessionIdReceiptsUrl: forUser(({ path, user }, { world }) => {
    const session = sessionOf(world, user.profile.id, path['session_id'] ?? '');
    // A session can have ended before its receipt exists, so the flag is checked before a link is
    // given.
    if (!session.hasReceipt) throw new Refusal(404, 'The receipt is not written yet.');
    return { receiptUrl: receiptUrl(session) };
  }),

  createSessionBoost: forUser(({ path, user }, backend) => {
    const session = sessionOf(backend.world, user.profile.id, path['session_id'] ?? '');
    boost(backend, session);
    return { session: session.record };
  }),

  getSessionBySessionId: forUser(({ path, user }, backend) => {
    const session = sessionOf(backend.world, user.profile.id, path['session_id'] ?? '');
    // Reading a session here can set its payment going, so this call has to stay ahead of the
    // answer. The handler below returns the record without that step.
    beginSeededPayment(backend, user, session);
    return { session: session.record };
  }),
  createSessionWithSessionId: forUser(({ path, user }, { world }) => ({
    session: sessionOf(world, user.profile.id, path['session_id'] ?? '').record,
  })),

  updateSession: forUser(({ path, body, user }, backend) => {
    const session = sessionOf(backend.world, user.profile.id, path['session_id'] ?? '');
    const { record } = session;
    const form = object({
      summarySeen: mixed<boolean>(),
      paymentMethodId: number().nullable(),
      smartCharging: mixed<SmartChargingConfiguration>(),
    });
    // Each field is optional and acts on its own, so one request can change several things.
    const { summarySeen, paymentMethodId, smartCharging } = read(form, body);
    // Can only be switched on: false or a missing value leaves the record as it is. A session
    // marked as seen no longer appears among the ongoing ones.
    if (summarySeen) record.summarySeen = true;
    // Switching smart charging off boosts the session instead of making a new schedule; any other
    // configuration is stored and planned.
    if (smartCharging?.enabled === false) boost(backend, session);
    else if (smartCharging) reschedule(backend, session, smartCharging);
    // Null is a real value here and is passed on; only a missing field leaves the method alone.
    if (paymentMethodId !== undefined) changeMethod(backend, user, session, paymentMethodId);
    return { session: record };
  }),

  getSessionBySessionIdApplicablePaymentMethods: forUser(({ path, user }, { world }) => {
    const { evseId } = sessionOf(world, user.profile.id, path['session_id'] ?? '');
    const { payments } = operatorOfUser(world, user);
    // A method without a list of eligible assets fits every EVSE; one with a list must name this
    // session's EVSE. Expired methods are left out.
    return methodsOf(user)
      .filter((method) => mayPay(method, payments))
      .filter(({ hasExpired, eligibleAssets }) => !hasExpired && (!eligibleAssets || eligibleAssets.includes(evseId)));
  }),

  getPersonalSessionBySessionIdToggleReimbursementEligibility: forUser(({ path, user }, { world }) => {
    const { record } = sessionOf(world, user.profile.id, path['session_id'] ?? '');
    // Flips the current value, so sending the request twice restores the first state.
    record.reimbursementEligibility = !record.reimbursementEligibility;
  }),
} satisfies Partial<Answers>;
