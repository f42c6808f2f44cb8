import { api } from '@/app/cache/api';
import { getResponseErrorMessage } from '@/app/cache/getResponseErrorMessage';
import { askingPace } from '@/app/cache/lost_answers/askingPace';
import { Storage } from '@/app/storage/Storage';
import type { Day, SessionPayment } from '@/backend_client';
import { AuthenticationService } from '@/features/auth/data/state/AuthenticationService';

import { eventually } from '../../../../test/eventually';
import { openApp, type TestApp } from '../../../../test/openApp';
import { removeSessionFromActiveSessionCache } from './ongoing/activeSessionCache';
import { completeTransfer } from './paying/completePayment';
import { SessionEndpoints } from './SessionEndpoints';
import { toSessionEndError, toSessionStartError } from './sessionErrors';
import { selectActiveSessionsLastUpdatedAt } from './sessionSlice';

const {
  getOngoingSessions,
  getProfileSessionHistory,
  getSession,
  getFullSession,
  startSession,
  updateSession,
  endSession,
  createSessionPay,
  toggleReimbursement,
} = SessionEndpoints.endpoints;

/** A charger that is free and fast. */
const EVSE = 400_101;
const CARD = 201;
const CARD_THAT_ASKS = 202;
const EXPIRED_CARD = 203;
const HOME_SESSION = '30002';
const UNPAID = 30_001;
const oweSomething = () => app.control.changeSession(String(UNPAID), { paymentStatus: 'failed', amountDue: 5 });

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
beforeEach(async () => {
  // Forgets known sessions, as the backend numbers its sessions anew.
  app.store.dispatch(AuthenticationService.resetAppState());
  Storage.clearAllKeys();
  await app.control.reset();
  await app.holdToken();
});
afterAll(() => app.close());

const rereads = () => Promise.all(app.store.dispatch(SessionEndpoints.util.getRunningQueriesThunk()));
const running = () =>
  getOngoingSessions
    .select()(app.store.getState())
    .data?.flatMap(({ sessions }) => sessions.map(({ status }) => status));

test('a session is in the list from its start to its end', async () => {
  const { dispatch } = app.store;
  await dispatch(getOngoingSessions.initiate(undefined, { forceRefetch: true }));
  expect(running()).toEqual([]);

  const { data: session } = await dispatch(startSession.initiate({ evseId: EVSE, paymentMethodId: CARD }));
  if (!session) throw new Error('It did not start');
  expect(running()).toEqual(['starting']);
  expect(Object.keys(selectActiveSessionsLastUpdatedAt(app.store.getState()))).toEqual([session.id]);

  await dispatch(endSession.initiate(Number(session.id)));
  expect(running()).toEqual(['stopping']);

  dispatch(removeSessionFromActiveSessionCache(Number(session.id)));
  expect([running(), selectActiveSessionsLastUpdatedAt(app.store.getState())]).toEqual([[], {}]);
});

test('a start that a gateway gave up, and that came through a moment later, is the session', async () => {
  const { dispatch } = app.store;
  await dispatch(getOngoingSessions.initiate(undefined, { forceRefetch: true }));
  await app.control.intervene({ verb: 'POST', path: '/app/session/start', status: 504 });
  jest.replaceProperty(askingPace, 'lateMs', 10_000);
  const payload = { evseId: EVSE, paymentMethodId: CARD };

  const starting = dispatch(startSession.initiate(payload));
  const looks = async () => (await app.control.requests('GET', '/app/session/ongoing')).length;
  await eventually(async () => expect(await looks()).toBeGreaterThan(1));
  const { session } = await app.sdk.sessions().createSessionStart({ payload });
  expect((await starting).data?.id).toBe(session.id);
  expect(running()).toEqual(['starting']);
  jest.restoreAllMocks();
});

test.each([
  ['the app hasn’t heard of', false],
  ['has been led to its summary', true],
])('a session that %s isn’t the start whose answer was lost', async (_, isKnown) => {
  const { dispatch } = app.store;
  dispatch(api.util.resetApiState());
  const { session } = await app.sdk.sessions().createSessionStart({ payload: { evseId: EVSE, paymentMethodId: CARD } });
  if (isKnown) {
    await dispatch(getOngoingSessions.initiate());
    dispatch(removeSessionFromActiveSessionCache(session.id));
  }
  await app.control.intervene({ verb: 'POST', path: '/app/session/start', status: 500 });
  const start = await dispatch(startSession.initiate({ evseId: EVSE + 1, paymentMethodId: CARD }));
  expect(start).toMatchObject({ error: { response: { status: 500 } } });
});

test('a refused start names the session to pay; a refused end says why', async () => {
  const { dispatch } = app.store;
  await oweSomething();
  const { error } = await dispatch(startSession.initiate({ evseId: EVSE }));
  expect(error && toSessionStartError(error)).toMatchObject({ status: 402, sessionId: String(UNPAID) });

  await app.control.intervene({ verb: 'POST', path: '/app/session/{id}/end', status: 406, body: { message: 'No' } });
  const end = await dispatch(endSession.initiate('1'));
  expect(end.error && toSessionEndError(end.error)).toEqual({ status: 406, message: 'No' });
});

test('a stop that got no answer can be pressed again, also while the session can’t be read', async () => {
  await app.control.intervene({ verb: 'POST', path: '/app/session/{id}/end', loseAnswer: true, status: 500 });
  await app.control.intervene({ verb: 'GET', path: '/app/session/{id}', status: 500, times: 1000 });
  expect((await app.store.dispatch(endSession.initiate('1'))).error).toBeDefined();
});

test('a change that gets no answer is not saved', async () => {
  await app.control.intervene({ verb: 'PATCH', path: '/app/session/{id}', loseAnswer: true });
  const { error } = await app.store.dispatch(updateSession.initiate({ sessionId: '30001', paymentMethodId: null }));
  expect(error && toSessionStartError(error)).toEqual({});
});

describe('paying', () => {
  const pay = (payload: SessionPayment) =>
    app.store.dispatch(createSessionPay.initiate({ sessionId: UNPAID, payload }));
  const shown = () => [
    getSession.select(String(UNPAID))(app.store.getState()).data,
    getFullSession.select(UNPAID)(app.store.getState()).data,
  ];

  beforeEach(async () => {
    await oweSomething();
    await app.store.dispatch(getSession.initiate(UNPAID, { forceRefetch: true }));
    await app.store.dispatch(getFullSession.initiate(String(UNPAID), { forceRefetch: true }));
  });
  afterEach(rereads);

  test('reaches the session however its id is written', async () => {
    await pay({ paymentMethodId: 'bank_transfer', bankTransferType: 'sepa' });
    expect(shown()).toMatchObject([{ isProcessingBankTransfer: true }, { isProcessingBankTransfer: true }]);
    await pay({ paymentMethodId: EXPIRED_CARD });
    const declined = { isProcessingBankTransfer: false, failureReason: expect.any(String) };
    expect(shown()).toMatchObject([declined, declined]);
  });

  test('another method shows at once wherever the session does, also after its own screen was left', async () => {
    await app.store.dispatch(updateSession.initiate({ sessionId: UNPAID, paymentMethodId: CARD }));
    const paid = { paymentMethodId: CARD, paymentStatus: 'paid' };
    expect(shown()).toMatchObject([paid, paid]);
    await rereads();
    expect(shown()).toMatchObject([paid, paid]);
  });

  test('another method that has paid is no failure because its request came twice', async () => {
    await app.sdk.sessions().updateSession({ session_id: String(UNPAID), payload: { paymentMethodId: CARD } });
    const { data } = await app.store.dispatch(updateSession.initiate({ sessionId: UNPAID, paymentMethodId: CARD }));
    expect(data?.paymentStatus).toBe('paid');
  });

  test('another method that is refused has not paid, though the session names it', async () => {
    await app.control.changeSession(String(UNPAID), { paymentMethodId: CARD_THAT_ASKS });
    await app.control.intervene({ verb: 'PATCH', path: '/app/session/{id}', status: 405 });
    const { error } = await app.store.dispatch(
      updateSession.initiate({ sessionId: UNPAID, paymentMethodId: CARD_THAT_ASKS }),
    );
    expect(error).toBeDefined();
  });

  test('a transfer that its user has completed is on its way until the backend has news of it', async () => {
    const reread = async () => {
      await app.store.dispatch(getSession.initiate(UNPAID, { forceRefetch: true }));
      await app.store.dispatch(getFullSession.initiate(UNPAID, { forceRefetch: true }));
      return shown().map((session) => session?.isProcessingBankTransfer);
    };
    await app.control.changeSession(String(UNPAID), { canChangePaymentMethod: true });
    await pay({ paymentMethodId: 'bank_transfer', bankTransferType: 'sepa' });
    expect(await reread()).toEqual([undefined, undefined]);
    app.store.dispatch(completeTransfer(UNPAID));
    expect(shown()).toMatchObject(Array(2).fill({ canChangePaymentMethod: false }));
    app.store.dispatch(api.util.resetApiState());
    expect(await reread()).toEqual([true, true]);
    app.store.dispatch(AuthenticationService.resetAppState());
    await app.holdToken();
    expect(await reread()).toEqual([true, true]);
    const [day] = (shown()[0]?.startedAt ?? '').split('T') as [Day];
    const history = await app.store.dispatch(getProfileSessionHistory.initiate({ startDate: day, endDate: day }));
    expect(history.data?.data).toMatchObject([{ session: { isProcessingBankTransfer: true } }]);
    const threeWeeksLater = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 21 * 24 * 3_600_000);
    expect(await reread()).toEqual([undefined, undefined]);
    threeWeeksLater.mockRestore();
    await app.control.changeSession(String(UNPAID), { failureReason: 'The account is closed.' });
    expect(await reread()).toEqual([undefined, undefined]);
  });

  test('a lost answer leaves no entry unpaid', async () => {
    await app.control.intervene({ verb: 'POST', path: '/app/session/{id}/pay', loseAnswer: true });
    const { data } = await pay({ paymentMethodId: CARD });
    expect([data, ...shown()].map((session) => session?.paymentStatus)).toEqual(['paid', 'paid', 'paid']);
  });

  test('tells what the backend says of each field', async () => {
    const body = { message: 'Not valid', errors: { bankId: ['Choose a bank'] } };
    await app.control.intervene({ verb: 'POST', path: '/app/session/{id}/pay', status: 422, body });
    const { error } = await pay({ paymentMethodId: 'bank_transfer', bankTransferType: 'pse' });
    expect(getResponseErrorMessage(error)).toMatchObject({ message: 'Not valid', fieldErrors: body.errors });
  });
});

test('the history is one list of pages, and starts anew with other days', async () => {
  const { dispatch } = app.store;
  const read = async (argument: Parameters<typeof getProfileSessionHistory.initiate>[0]) => {
    const { data } = await dispatch(getProfileSessionHistory.initiate(argument));
    return data?.data.map(({ session }) => session.id) ?? [];
  };
  const first = await read({});
  const both = await read({ page: 2 });
  expect([first.length, new Set(both).size, both.slice(0, 10)]).toEqual([10, 20, first]);
  expect(await read({ startDate: '2000-01-01', endDate: '2000-01-31' })).toEqual([]);
});

test('a home session that no longer counts toward the reimbursement shows so', async () => {
  const { dispatch } = app.store;
  const counts = () => getFullSession.select(HOME_SESSION)(app.store.getState()).data?.reimbursementEligibility;
  await dispatch(getFullSession.initiate(HOME_SESSION));
  expect(counts()).toBe(true);
  await dispatch(toggleReimbursement.initiate(Number(HOME_SESSION)));
  expect(counts()).toBe(false);
});
