import { act } from 'react';

import { setCurrentAppState } from '@/app/state/genericAppState';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook } from '../../../../../test/runHook';
import { useChargingHistory } from './useChargingHistory';

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
afterEach(() => void jest.useRealTimers());
afterAll(() => app.close());

test('a history that was left open overnight goes on to the new day', async () => {
  jest.useFakeTimers({ now: new Date(2026, 4, 10, 22), doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  const history = await runHook(app, useChargingHistory);
  expect(history.current.range).toEqual({ startDate: '2026-04-10', endDate: '2026-05-10' });
  act(() => void app.store.dispatch(setCurrentAppState('background')));
  jest.setSystemTime(new Date(2026, 4, 11, 7));
  act(() => void app.store.dispatch(setCurrentAppState('active')));
  expect(history.current.range).toEqual({ startDate: '2026-04-11', endDate: '2026-05-11' });
  history.unmount();
});
