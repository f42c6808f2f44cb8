import type { EvseDetails } from '@/backend_client';
import { setIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook, until } from '../../../../../test/runHook';
import { SessionEndpoints } from '../SessionEndpoints';
import { useIsOwnIdleCar } from './useIsOwnIdleCar';

const readHistory = SessionEndpoints.endpoints.getProfileSessionHistory.select({});

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());

test('nobody’s car is called another’s because the history can’t be read', async () => {
  await app.holdToken();
  app.store.dispatch(setIsAuthenticated(true));
  await app.control.intervene({ verb: 'GET', path: '/app/profile/session_history', status: 500 });
  const car = { identifier: 'DE*CHD*E1', status: 'finishing' } as EvseDetails;
  const hook = await runHook(app, () => useIsOwnIdleCar(car));
  await until(() => readHistory(app.store.getState()).isError);
  expect(hook.current).toBe(true);
  hook.unmount();
});
