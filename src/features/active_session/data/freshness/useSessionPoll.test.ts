import { setTimeout as pass } from 'node:timers/promises';
import { act } from 'react-test-renderer';

import { setCurrentAppState } from '@/app/state/genericAppState';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook } from '../../../../../test/runHook';
import { setActiveSessionLastUpdatedAt } from '../sessionSlice';
import { usePollActiveSessionsBootstrap } from './useSessionPoll';

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
  await app.holdToken();
});
afterAll(() => app.close());

const hasAsked = async () => {
  await pass(20);
  await app.control.forgetRequests();
  await pass(200);
  return (await app.control.requests()).length > 0;
};

test('the app asks while it is open and sessions run', async () => {
  // Known, but in no list: so it stays due.
  app.store.dispatch(setActiveSessionLastUpdatedAt({ 30_001: 0 }));
  let isActive = true;
  const hook = await runHook(app, () => usePollActiveSessionsBootstrap({ isActive, interval: 10 }));
  const asked = [await hasAsked()];
  for (const state of ['background', 'active'] as const) {
    await act(async () => void app.store.dispatch(setCurrentAppState(state)));
    asked.push(await hasAsked());
  }
  isActive = false;
  await act(async () => void app.store.dispatch(setCurrentAppState('inactive')));
  await act(async () => void app.store.dispatch(setCurrentAppState('active')));
  asked.push(await hasAsked());
  hook.unmount();
  expect(asked).toEqual([true, false, true, false]);
});
