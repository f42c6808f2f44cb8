import { api } from '@/app/cache/api';
import type { ChargingSession, PaymentStatusEnum } from '@/backend_client';
import { PersonalChargingReads } from '@/features/home_charging/data/PersonalChargingReads';

import { openApp, type TestApp } from '../../../../test/openApp';
import { showPayment } from './paying/showPayment';
import { completeTransfer } from './paying/completePayment';
import { SessionEndpoints } from './SessionEndpoints';
import { takeAutochargeAuthorization, takeChangedSession, takeEndedSession } from './sessionNews';
import { updateSessionPaymentStatusCache } from './updateSessionPaymentStatusCache';

const {
  getAutochargeAuthorizationId,
  getOngoingSessions,
  getFullSession,
  getSession,
  getSessionUnpaid,
  getIdleFeeEligibleSession,
} = SessionEndpoints.endpoints;
const { getPersonalChargePoints } = PersonalChargingReads.endpoints;
const { upsertQueryEntries } = SessionEndpoints.util;

const PAID = 'paid' as const;

const session = (members: Partial<ChargingSession>) => ({ id: '12', locationId: 7, ...members }) as ChargingSession;

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
  await app.holdToken();
});
beforeEach(() => void app.store.dispatch(api.util.resetApiState()));
afterAll(() => app.close());

const listedIds = () =>
  getOngoingSessions
    .select()(app.store.getState())
    .data?.flatMap(({ sessions }) => sessions.map(({ id }) => id));

test('news of a session that nobody has read create no list', () => {
  app.store.dispatch(takeChangedSession(session({ status: 'active' })));
  expect(listedIds()).toBeUndefined();
});

test('a session joins the list while it runs, and can be read once it is finished', async () => {
  const { dispatch } = app.store;
  await dispatch(getOngoingSessions.initiate());
  dispatch(takeEndedSession(session({ status: 'finished' })));
  // Another network tells the price an hour late.
  dispatch(takeChangedSession(session({ id: '11', status: 'finished' })));
  expect(listedIds()).toEqual([]);
  dispatch(takeChangedSession(session({ status: 'active' })));
  dispatch(takeChangedSession(session({ id: '13', status: 'active', summarySeen: true })));
  expect([listedIds(), getSession.select(12)(app.store.getState()).data]).toEqual([['12'], undefined]);
  dispatch(takeChangedSession(session({ status: 'finished' })));
  expect([listedIds(), getSession.select(12)(app.store.getState()).data?.status]).toEqual([['12'], 'finished']);
});

test('an old session that is paid while the list is being read doesn’t join it', async () => {
  const { dispatch } = app.store;
  await dispatch(getOngoingSessions.initiate());
  const held = await app.control.hold({ verb: 'GET', path: '/app/session/ongoing' });
  const read = dispatch(getOngoingSessions.initiate(undefined, { forceRefetch: true }));
  await held.reached();
  dispatch(takeEndedSession(session({ id: '19', status: 'finished', paymentStatus: 'paid' })));
  await held.letGo();
  await read;
  expect(listedIds()).toEqual([]);
});

test('a home session stands at its charger', async () => {
  const { dispatch } = app.store;
  const { data: chargers = [] } = await dispatch(getPersonalChargePoints.initiate());
  const evseId = chargers[1]?.evses[0]?.identifier ?? '';
  const before = listedIds();
  dispatch(takeChangedSession(session({ id: '14', evseId, isPersonal: true })));
  const shown = getPersonalChargePoints
    .select()(app.store.getState())
    .data?.map(({ evses }) => evses[0]?.session?.id);
  expect([shown?.slice(0, 2), listedIds()]).toEqual([[undefined, '14'], before]);
});

test.each([
  ['a changed', takeChangedSession],
  ['an ended', takeEndedSession],
])('news of %s session keep its power curve, and its transfer until the bank refuses that', (_, take) => {
  const { dispatch } = app.store;
  const due = session({ id: '16', status: 'finished', paymentStatus: 'failed', amountDue: 5 });
  const powerStats = { history: [{ timestamp: '2026-01-01T10:00:00Z', value: 7 }] };
  dispatch(
    upsertQueryEntries([
      { endpointName: 'getSession', arg: due.id, value: { ...due, powerStats } },
      { endpointName: 'getSessionUnpaid', arg: undefined, value: { session: due } },
    ]),
  );
  dispatch(completeTransfer(due.id));
  dispatch(take(due));
  expect(getSession.select(due.id)(app.store.getState()).data).toMatchObject({
    powerStats,
    isProcessingBankTransfer: true,
  });
  expect(getSessionUnpaid.select()(app.store.getState()).data?.session).toMatchObject({
    isProcessingBankTransfer: true,
  });
  dispatch(take({ ...due, failureReason: 'Refused' }));
  expect(getSession.select(due.id)(app.store.getState()).data?.isProcessingBankTransfer).toBeUndefined();
});

test('the notice of a car that keeps its place learns that fees apply, whatever is being read', async () => {
  const { dispatch } = app.store;
  const idling = session({ status: 'finished', idleFeeEligible: true, idleGraceMinutesLeft: 1 });
  const body = { session: idling };
  dispatch(upsertQueryEntries([{ endpointName: 'getIdleFeeEligibleSession', arg: undefined, value: body }]));
  const held = await app.control.hold({ verb: 'GET', path: '/app/session/idle-fee-eligible', status: 200, body });
  const read = dispatch(getIdleFeeEligibleSession.initiate(undefined, { forceRefetch: true }));
  await held.reached();
  dispatch(takeChangedSession({ ...idling, idleGraceMinutesLeft: 0 }));
  dispatch(takeChangedSession({ ...idling, id: '13', idleGraceMinutesLeft: 9 }));
  await held.letGo();
  await read;
  expect(getIdleFeeEligibleSession.select()(app.store.getState()).data?.session?.idleGraceMinutesLeft).toBe(0);
});

test('the notice of a car that has left doesn’t come back with the payment', async () => {
  const { dispatch } = app.store;
  const idling = session({ status: 'finished', idleFeeEligible: true });
  const notice = { endpointName: 'getIdleFeeEligibleSession', arg: undefined, value: { session: idling } } as const;
  dispatch(upsertQueryEntries([notice]));
  const body = { session: null };
  const held = await app.control.hold({ verb: 'GET', path: '/app/session/idle-fee-eligible', status: 200, body });
  const read = dispatch(getIdleFeeEligibleSession.initiate(undefined, { forceRefetch: true }));
  await held.reached();
  dispatch(takeChangedSession({ ...idling, paymentStatus: PAID }));
  await held.letGo();
  await read;
  expect(getIdleFeeEligibleSession.select()(app.store.getState()).data).toEqual(body);
});

test('a car that is recognised before its session’s screen opens is asked about there', async () => {
  const { dispatch } = app.store;
  dispatch(takeAutochargeAuthorization({ idTag: { id: 505 } }));
  const { data } = await dispatch(getAutochargeAuthorizationId.initiate());
  expect(data?.idTag.id).toBe(505);
});

test('the open summary of a home session learns of its payment', () => {
  const { dispatch } = app.store;
  const powerStats = { history: [{ timestamp: '2026-01-01T10:00:00Z', value: 7 }] };
  const value = session({ isPersonal: true, paymentStatus: 'pending', powerStats });
  dispatch(upsertQueryEntries([{ endpointName: 'getFullSession', arg: value.id, value }]));
  dispatch(takeEndedSession(session({ isPersonal: true, paymentStatus: PAID })));
  expect(getFullSession.select(value.id)(app.store.getState()).data).toEqual({ ...value, paymentStatus: PAID });
});

test.each([
  ['read again', true],
  ['read for the first time', false],
])('the end of a session that is being %s stands, however late the answer comes', async (_, isKnown) => {
  const { dispatch } = app.store;
  const { session: paid } = await app.sdk.sessions().getSessionBySessionId({ session_id: '30001' });
  const unpaid = { ...paid, idleFeeEligible: true, paymentStatus: 'pending' } as const;
  if (isKnown) dispatch(upsertQueryEntries([{ endpointName: 'getSession', arg: paid.id, value: unpaid }]));
  const before = { verb: 'GET', path: `/app/session/${paid.id}`, status: 200, body: { session: unpaid } };
  const answer = await app.control.hold(before);
  const read = dispatch(getSession.initiate(paid.id, { forceRefetch: true }));
  await answer.reached();
  const { powerStats, ...ended } = paid;
  dispatch(takeEndedSession(ended));
  await answer.letGo();
  await read;
  expect(getSession.select(paid.id)(app.store.getState()).data).toEqual({ ...ended, powerStats });
});

test('a payment that fails during the first reads is told by the notice and the summary', async () => {
  const { dispatch } = app.store;
  const id = '30001';
  const paid = await app.sdk.sessions().getSessionBySessionId({ session_id: id });
  await app.control.changeSession(id, { paymentStatus: 'failed', amountDue: 5 });
  const answers = await Promise.all([
    app.control.hold({ verb: 'GET', path: '/app/session/unpaid', status: 200, body: { session: null } }),
    app.control.hold({ verb: 'GET', path: `/app/session/${id}`, status: 200, body: paid }),
  ]);
  const reads = [dispatch(getSessionUnpaid.initiate()), dispatch(getFullSession.initiate(id))];
  await Promise.all(answers.map(({ reached }) => reached()));
  dispatch(takeEndedSession({ ...paid.session, paymentStatus: 'failed', amountDue: 5 }));
  await Promise.all(answers.map(({ letGo }) => letGo()));
  await Promise.all(reads);
  await Promise.all(dispatch(SessionEndpoints.util.getRunningQueriesThunk()));
  const state = app.store.getState();
  const shown = [getSessionUnpaid.select()(state).data?.session, getFullSession.select(id)(state).data];
  expect(shown.map((each) => each?.paymentStatus)).toEqual(['failed', 'failed']);
});

test.each<[string, Partial<ChargingSession>, string | undefined]>([
  ['an amount due', { id: '15', paymentStatus: 'partially_paid', amountDue: '0.50' }, '15'],
  ['nothing due', { id: '15', paymentStatus: 'partially_paid', amountDue: '0' }, '12'],
  ['its payment', { paymentStatus: PAID, amountDue: 0 }, undefined],
  ['the payment of another', { id: '15', paymentStatus: PAID, amountDue: 0 }, '12'],
])('an ended session with %s changes the notice of unpaid ones, however late that comes', (_, members, expected) => {
  const { dispatch } = app.store;
  const value = { session: session({}) };
  const shownAfter = (take: typeof takeEndedSession) => {
    dispatch(upsertQueryEntries([{ endpointName: 'getSessionUnpaid', arg: undefined, value }]));
    dispatch(take(session({ status: 'finished', ...members })));
    return getSessionUnpaid.select()(app.store.getState()).data?.session?.id;
  };
  expect([takeEndedSession, takeChangedSession].map(shownAfter)).toEqual([expected, expected]);
});

test.each([
  ['a card', (id: number) => showPayment(id, { paymentStatus: PAID, amountDue: 0 })],
  ['the phone’s wallet', (id: number) => updateSessionPaymentStatusCache(id, PAID)],
])('a payment by %s takes its session’s notice away, and no other’s', (_, pay) => {
  const { dispatch } = app.store;
  const value = { session: session({ id: '17', paymentStatus: 'failed', amountDue: 5 }) };
  dispatch(upsertQueryEntries([{ endpointName: 'getSessionUnpaid', arg: undefined, value }]));
  const shownAfterPaying = (id: number) => {
    dispatch(pay(id));
    return getSessionUnpaid.select()(app.store.getState()).data?.session;
  };
  expect([shownAfterPaying(16), shownAfterPaying(17)]).toEqual([value.session, null]);
});

// Without subscribers, invalidated entries are removed instead of read again.
test.each<[PaymentStatusEnum, { alone?: string; notice?: string | null; full: string }]>([
  ['paid', { alone: undefined, notice: null, full: 'paid' }],
  ['failed', { alone: 'failed', notice: undefined, full: 'failed' }],
  ['partially_paid', { alone: 'pending', notice: '12', full: 'partially_paid' }],
])('that a payment is %s shows wherever the session does', (status, expected) => {
  const { dispatch } = app.store;
  const value = session({ paymentStatus: 'pending' });
  dispatch(
    upsertQueryEntries([
      { endpointName: 'getSession', arg: 12, value },
      { endpointName: 'getFullSession', arg: '12', value },
      { endpointName: 'getSessionUnpaid', arg: undefined, value: { session: value } },
    ]),
  );
  dispatch(updateSessionPaymentStatusCache(12, status));
  const unpaid = getSessionUnpaid.select()(app.store.getState()).data;
  expect({
    alone: getSession.select('12')(app.store.getState()).data?.paymentStatus,
    notice: unpaid && (unpaid.session?.id ?? null),
    full: getFullSession.select(12)(app.store.getState()).data?.paymentStatus,
  }).toEqual(expected);
});
