import { act } from 'react';

import { offline, online } from '@/app/state/genericAppState';
import { OngoingSessionsEndpoints } from '@/features/active_session/data/ongoing/OngoingSessionsEndpoints';
import { AuthenticationService } from '@/features/auth/data/state/AuthenticationService';
import { PaymentsEndpoints } from '@/features/payments/data/methods/PaymentsEndpoints';
import { ProfileEndpoints } from '@/features/profile/data/ProfileEndpoints';

import { ANNA, DEMO_EMAILS } from '../../../local_backend/seeds/drivers';
import { openApp, type TestApp } from '../../../test/openApp';
import { runHook, until } from '../../../test/runHook';
import { readUnheard } from './readUnheard';
import { useCatchUp } from './useCatchUp';

const selectList = OngoingSessionsEndpoints.endpoints.getOngoingSessions.select();

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
  await app.holdToken();
});
afterAll(() => app.close());
afterEach(() => jest.useRealTimers());

test('a session that began without network shows when that is back, also where no event gets through', async () => {
  await app.control.holdSessions('starting');
  const { session } = await app.sdk.sessions().createSessionStart({ payload: { evseId: 20_001 } });
  jest.useFakeTimers();
  app.store.dispatch(offline());
  const hook = await runHook(app, () => useCatchUp(ANNA));
  app.store.dispatch(online());
  jest.advanceTimersByTime(3000);
  jest.useRealTimers();
  await until(() => selectList(app.store.getState()).data?.[0]?.sessions[0]?.id === session.id);
  hook.unmount();
});

test('nothing is read for a user who signs out right after coming back: the refusal would tell of a lost session', async () => {
  jest.useFakeTimers();
  app.store.dispatch(offline());
  const hook = await runHook(app, () => useCatchUp(ANNA));
  await act(async () => void app.store.dispatch(online()));
  await act(async () => app.store.dispatch(AuthenticationService.resetAppState()));
  jest.advanceTimersByTime(3000);
  jest.useRealTimers();
  await act(async () => undefined);
  expect(selectList(app.store.getState()).status).toBe('uninitialized');
  hook.unmount();
});

test('what has changed meanwhile shows also if the first read after the return gets no answer', async () => {
  const { getPaymentMethods } = PaymentsEndpoints.endpoints;
  await app.holdToken();
  await app.store.dispatch(getPaymentMethods.initiate());
  await app.control.changeUser(DEMO_EMAILS[0], { paymentMethods: [] });
  await app.control.intervene({ verb: 'GET', path: '/app/profile/payment_methods', loseAnswer: true });
  await app.store.dispatch(ProfileEndpoints.endpoints.getProfile.initiate());
  await app.control.forgetRequests();
  await app.store.dispatch(readUnheard());
  // What was answered isn't read a second time.
  expect(await app.control.requests('GET', '/app/profile')).toHaveLength(1);
  expect(await app.control.waitingInterventions()).toEqual([]);
  expect(getPaymentMethods.select()(app.store.getState()).data).toEqual([]);
});
