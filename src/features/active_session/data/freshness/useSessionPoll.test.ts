import { act } from 'react-test-renderer';

import { setCurrentAppState } from '@/app/state/genericAppState';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook } from '../../../../../test/runHook';
import { usePollActiveSessionsBootstrap } from './useSessionPoll';

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());

const mockWaits = { count: 0 };
jest.mock('./Clock', () => ({
  systemClock: {
    now: () => 0,
    after: () => {
      mockWaits.count += 1;
      return () => (mockWaits.count -= 1);
    },
  },
}));

test('the app asks while it is open and sessions run', async () => {
  let isActive = true;
  const hook = await runHook(app, () => usePollActiveSessionsBootstrap({ isActive }));
  const asked = [mockWaits.count > 0];
  for (const state of ['background', 'active'] as const) {
    await act(async () => void app.store.dispatch(setCurrentAppState(state)));
    asked.push(mockWaits.count > 0);
  }
  isActive = false;
  await act(async () => void app.store.dispatch(setCurrentAppState('inactive')));
  await act(async () => void app.store.dispatch(setCurrentAppState('active')));
  asked.push(mockWaits.count > 0);
  hook.unmount();
  expect(asked).toEqual([true, false, true, false]);
});
