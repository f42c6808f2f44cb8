import { act } from 'react';

import { setCurrentAppState } from '@/app/state/genericAppState';
import { PaymentStatusEnum } from '@/backend_client';
import { SessionEndpoints } from '@/features/active_session/data/SessionEndpoints';
import { AuthenticationService } from '@/features/auth/data/state/AuthenticationService';
import { setIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { HistoryEndpoints } from '@/features/payments/data/wallet/HistoryEndpoints';
import { VouchersEndpoints } from '@/features/payments/data/wallet/VouchersEndpoints';
import { ProfileEndpoints } from '@/features/profile/data/ProfileEndpoints';
import { SubscriptionsEndpoints } from '@/features/subscriptions/data/SubscriptionsEndpoints';

import { ANNA, BEN, DEMO_EMAILS } from '../../../local_backend/seeds/drivers';
import { eventually } from '../../../test/eventually';
import { openApp, type TestApp } from '../../../test/openApp';
import { runHook } from '../../../test/runHook';
import { type Bootstrap, useBootstrapApp } from './useBootstrapApp';

const { getProfile } = ProfileEndpoints.endpoints;
const { getOngoingSessions } = SessionEndpoints.endpoints;
const FREE_EVSE = 20_001;
const ENDED = '30001';

let app: TestApp;
let core: Awaited<ReturnType<typeof runHook<Bootstrap>>>;

beforeAll(async () => {
  app = await openApp();
});
beforeEach(async () => {
  await app.control.reset();
  await signIn(DEMO_EMAILS[0]);
  core = await runHook(app, useBootstrapApp);
  await until(() => core.current.isBootstrapped && !core.current.isBootstrapping);
});
afterEach(() => {
  core.unmount();
  app.store.dispatch(AuthenticationService.resetAppState());
});
afterAll(() => app.close());

const signIn = async (email: string) => {
  await app.holdToken(email);
  await act(async () => app.store.dispatch(setIsAuthenticated(true)));
};
/** Events may come at any moment of it. */
const during = <Result>(work: () => Promise<Result>) =>
  act(async () => {
    const result = await work();
    await new Promise((resolve) => setTimeout(resolve, 20));
    return result;
  });
const until = async (isSo: () => boolean, again: () => Promise<unknown> = async () => undefined) => {
  while (!isSo()) await during(again);
};

const energy = () => getOngoingSessions.select()(app.store.getState()).data?.[0]?.sessions[0]?.energy;
const balance = () => getProfile.select()(app.store.getState()).data?.balances?.[0]?.amount;
const announceBalance = (userId: number, amount: number) =>
  app.control.sendEvent({ userId, event: 'BalanceUpdated', payload: { balance: amount, currency: { id: 1 } } });

test('a session follows the server while the app is in front, and catches up when it comes back', async () => {
  await app.control.holdSessions('starting');
  const { session } = await during(() => app.sdk.sessions().createSessionStart({ payload: { evseId: FREE_EVSE } }));
  const change = (wattHours: number) => app.control.changeSession(session.id, { energy: wattHours });
  await until(
    () => energy() === 1000,
    () => change(1000),
  );

  await act(async () => app.store.dispatch(setCurrentAppState('background')));
  await during(() => change(2000));
  expect(energy()).toBe(1000);

  await act(async () => app.store.dispatch(setCurrentAppState('active')));
  await until(() => energy() === 2000);
  await until(
    () => energy() === 3000,
    () => change(3000),
  );
});

test('a session that begins while the app opens is listed, though nobody heard of it', async () => {
  core.unmount();
  await act(async () => app.store.dispatch(AuthenticationService.resetAppState()));
  await app.control.holdSessions('starting');
  await signIn(DEMO_EMAILS[0]);
  const { session } = await app.sdk.sessions().createSessionStart({ payload: { evseId: FREE_EVSE } });
  await app.control.intervene({ verb: 'GET', path: '/app/session/ongoing', status: 200, body: [] });
  core = await runHook(app, useBootstrapApp);
  await until(() => {
    const groups = getOngoingSessions.select()(app.store.getState()).data;
    return groups?.[0]?.sessions[0]?.id === session.id;
  });
});

test('on return to the app each answer that may have changed is asked for once', async () => {
  const { getSession, getSessionUnpaid, getIdleFeeEligibleSession } = SessionEndpoints.endpoints;
  await app.control.changeSession(ENDED, { idleFeeEligible: true });
  await during(async () => app.store.dispatch(getSessionUnpaid.initiate()));
  await during(async () => app.store.dispatch(getIdleFeeEligibleSession.initiate()));
  await during(async () => app.store.dispatch(HistoryEndpoints.endpoints.getBalanceHistory.initiate()));
  await during(async () => app.store.dispatch(VouchersEndpoints.endpoints.getProfileVouchers.initiate()));
  await during(async () => app.store.dispatch(getSession.initiate(ENDED)));
  await act(async () => app.store.dispatch(setCurrentAppState('background')));
  await app.control.forgetRequests();
  await act(async () => app.store.dispatch(setCurrentAppState('active')));
  const asked = async () => (await app.control.requests('GET')).map(({ path }) => path).toSorted();
  const expected = [
    '/app/personal/charge-points',
    '/app/profile',
    '/app/profile/balance_history',
    '/app/profile/payment_methods',
    '/app/profile/vouchers',
    `/app/session/${ENDED}`,
    '/app/session/idle-fee-eligible',
    '/app/session/ongoing',
    '/app/session/unpaid',
    '/app/settings/global',
    '/app/settings/payments',
    '/app/settings/user',
    '/app/terms',
  ];
  await during(() => eventually(async () => expect(await asked()).toEqual(expected)));
  await during(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(await asked()).toEqual(expected);
});

test('the end of a session is heard by the totals of a period and by the plan, wherever the driver is', async () => {
  const { getProfileSessionStats } = SessionEndpoints.endpoints;
  await during(async () => app.store.dispatch(getProfileSessionStats.initiate({})));
  await during(async () => app.store.dispatch(SubscriptionsEndpoints.endpoints.getSubscriptionSettings.initiate()));
  const { session } = await during(() => app.sdk.sessions().createSessionStart({ payload: { evseId: FREE_EVSE } }));
  await app.control.forgetRequests();
  await during(() => app.control.sendEvent({ userId: ANNA, event: 'SessionEnded', payload: { session } }));
  for (const path of ['/app/profile/session_stats', '/app/settings/subscriptions'])
    await during(() => eventually(async () => expect(await app.control.requests('GET', path)).toHaveLength(1)));
});

test('a balance that has changed while the connection was lost is read again', async () => {
  await until(
    () => balance() === 11,
    () => announceBalance(ANNA, 11),
  );
  await app.control.changeUser(DEMO_EMAILS[0], { profile: { balances: [{ amount: 77, currencyId: 1 }] } });
  await during(() => app.control.dropConnections());
  await until(() => balance() === 77);
});

test.each([
  ['its car to leave', { idleFeeEligible: true }],
  ['its payment', { paymentStatus: PaymentStatusEnum.Pending }],
])('a summary that waits for %s is read again, as that may have gone unheard', async (_, ending) => {
  const { getSession } = SessionEndpoints.endpoints;
  await app.control.changeSession(ENDED, ending);
  await during(async () => app.store.dispatch(getSession.initiate(ENDED)));
  await app.control.forgetRequests();
  const path = `/app/session/${ENDED}`;
  const timesRead = async () => (await app.control.requests('GET', path)).length;
  await during(() => app.control.dropConnections());
  await during(() => eventually(async () => expect(await timesRead()).toBe(1)));
  await act(async () => app.store.dispatch(setCurrentAppState('background')));
  await act(async () => app.store.dispatch(setCurrentAppState('active')));
  await during(() => eventually(async () => expect(await timesRead()).toBe(2)));
});

test('what concerns one user never reaches the next', async () => {
  await until(
    () => balance() === 11,
    () => announceBalance(ANNA, 11),
  );
  await act(async () => app.store.dispatch(AuthenticationService.resetAppState()));
  await signIn(DEMO_EMAILS[1]);
  const seen = new Set<number | undefined>();
  const stopWatching = app.store.subscribe(() => seen.add(balance()));
  await until(
    () => balance() === 22,
    () => announceBalance(ANNA, 666).then(() => announceBalance(BEN, 22)),
  );
  stopWatching();
  expect(seen).not.toContain(666);
});
