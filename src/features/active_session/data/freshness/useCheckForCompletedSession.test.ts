import { useState } from 'react';
import { act } from 'react-test-renderer';

import { offline, online, resetAppStateBackToForeground, setCurrentAppState } from '@/app/state/genericAppState';
import { userStay } from '@/app/state/userStay';
import type { ChargingSession } from '@/backend_client';
import * as dialogs from '@/platform/dialogs/showAlert';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook } from '../../../../../test/runHook';
import { SessionEndpoints } from '../SessionEndpoints';
import { useCheckForCompletedSession } from './useCheckForCompletedSession';

jest.mock('@/app/cache/pause', () => ({ pause: () => Promise.resolve() }));
jest.mock('@/platform/dialogs/showAlert', () => ({ showAlert: jest.fn() }));

const PATH = '/app/session/30001';
const session = { id: '30001' } as ChargingSession;

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
  await app.holdToken();
});
// In the app a timer resets this flag. Left set, it would have the next hook read at once.
afterEach(() => void app.store.dispatch(resetAppStateBackToForeground()));
afterAll(() => app.close());

const readsDuring = async (step: () => void): Promise<number> => {
  await app.control.forgetRequests();
  await act(async () => step());
  await act(async () => {
    await Promise.all(app.store.dispatch(SessionEndpoints.util.getRunningQueriesThunk()));
  });
  return (await app.control.requests('GET', PATH)).length;
};
const leave = () => act(() => void app.store.dispatch(setCurrentAppState('background')));
const comeBack = () => void app.store.dispatch(setCurrentAppState('active'));

test('a session on screen is read once when the app or the network comes back', async () => {
  const hook = await runHook(app, () => useCheckForCompletedSession(true, session));
  leave();
  expect(await readsDuring(comeBack)).toBe(1);
  leave();
  expect(await readsDuring(() => void app.store.dispatch(offline()))).toBe(0);
  expect(await readsDuring(comeBack)).toBe(0);
  act(() => void app.store.dispatch(resetAppStateBackToForeground()));
  expect(await readsDuring(() => void app.store.dispatch(online()))).toBe(1);
  hook.unmount();

  const behind = await runHook(app, () => useCheckForCompletedSession(false, session));
  leave();
  expect(await readsDuring(comeBack)).toBe(0);
  behind.unmount();
});

test('after a failed read another try is offered', async () => {
  const showAlert = jest.mocked(dialogs.showAlert);
  const hook = await runHook(app, () => useCheckForCompletedSession(true, session));
  await app.control.intervene({ verb: 'GET', path: PATH, status: 503, times: 3 });
  leave();
  expect(await readsDuring(comeBack)).toBe(3);
  const [retry] = showAlert.mock.calls[0]?.[2] ?? [];
  expect(await readsDuring(() => retry?.onPress?.())).toBe(1);
  expect(showAlert).toHaveBeenCalledTimes(1);
  hook.unmount();
});

test('a user who has gone to another screen isn’t asked there; on return the session is read again', async () => {
  const showAlert = jest.mocked(dialogs.showAlert).mockClear();
  const hook = await runHook(app, () => {
    const [isInView, goTo] = useState(true);
    useCheckForCompletedSession(isInView, session);
    return goTo;
  });
  const held = await app.control.hold({ verb: 'GET', path: PATH, status: 503, times: 3 });
  leave();
  act(comeBack);
  await held.reached();
  act(() => void app.store.dispatch(resetAppStateBackToForeground()));
  act(() => hook.current(false));
  await readsDuring(() => void held.letGo());
  expect(showAlert).not.toHaveBeenCalled();
  expect(await readsDuring(() => hook.current(true))).toBe(1);
  hook.unmount();
});

test('a user who has signed out isn’t asked for another try, and none is made', async () => {
  const showAlert = jest.mocked(dialogs.showAlert).mockClear();
  const hook = await runHook(app, () => useCheckForCompletedSession(true, session));
  await app.control.intervene({ verb: 'GET', path: PATH, status: 503, times: 3 });
  leave();
  await readsDuring(comeBack);
  const [retry] = showAlert.mock.calls[0]?.[2] ?? [];

  act(() => void app.store.dispatch(resetAppStateBackToForeground()));
  leave();
  const held = await app.control.hold({ verb: 'GET', path: PATH });
  act(comeBack);
  await held.reached();
  await act(async () => userStay.end());
  await held.letGo();
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(await readsDuring(() => retry?.onPress?.())).toBe(0);
  hook.unmount();
});
