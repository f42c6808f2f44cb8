import { act } from 'react-test-renderer';

import { setCurrentAppState } from '@/app/state/genericAppState';
import { AuthEndpoints } from '@/features/auth/data/AuthEndpoints';
import { setIsAdHoc } from '@/features/auth/data/state/authenticationSlice';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook, until } from '../../../../../test/runHook';
import { useCatchUpWithSessions } from '../freshness/useCatchUpWithSessions';
import { endGuestStay } from './guestStay';

jest.mock('@/app/cache/pause', () => ({ pause: () => Promise.resolve() }));

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
// After a reset, the backend knows this device's guest again.
beforeEach(() => app.control.reset());
afterAll(() => app.close());

test.each<[string, boolean, () => unknown]>([
  ['is done', false, () => undefined],
  [
    'charges',
    true,
    () => app.sdk.sessions().createSessionStart({ payload: { evseId: 20_001, paymentMethodId: 'wallet' } }),
  ],
  [
    'may owe something',
    true,
    () => app.control.intervene({ verb: 'GET', path: '/app/session/unpaid', status: 500, times: 3 }),
  ],
])('a guest who %s keeps their token: %s', async (_, isKept, prepare) => {
  await app.store.dispatch(AuthEndpoints.endpoints.adHocLogin.initiate()).unwrap();
  await prepare();
  await app.store.dispatch(endGuestStay());
  expect(Boolean(app.sdk.getToken())).toBe(isKept);
});

test('at the sign-in a guest who is done is forgotten once no start can be under way, but not by a hidden tab', async () => {
  await app.store.dispatch(AuthEndpoints.endpoints.adHocLogin.initiate()).unwrap();
  jest.useFakeTimers({ now: Date.now(), doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  app.store.dispatch(setIsAdHoc(true));
  const hook = await runHook(app, () => useCatchUpWithSessions(true));
  act(() => void app.store.dispatch(setCurrentAppState('background')));
  act(() => jest.advanceTimersByTime(61_000));
  expect(await app.control.requests('GET', '/app/session/unpaid')).toEqual([]);
  act(() => void app.store.dispatch(setCurrentAppState('active')));
  act(() => jest.advanceTimersByTime(59_000));
  expect(app.sdk.getToken()).not.toBeNull();
  act(() => jest.advanceTimersByTime(2000));
  jest.useRealTimers();
  await until(() => !app.sdk.getToken());
  hook.unmount();
});
