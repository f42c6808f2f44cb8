import { offline, online } from '@/app/state/genericAppState';
import { OngoingSessionsEndpoints } from '@/features/active_session/data/ongoing/OngoingSessionsEndpoints';

import { ANNA } from '../../../local_backend/seeds/drivers';
import { openApp, type TestApp } from '../../../test/openApp';
import { runHook, until } from '../../../test/runHook';
import { useCatchUp } from './useCatchUp';

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
  await app.holdToken();
});
afterAll(() => app.close());
afterEach(() => jest.useRealTimers());

test('a session that began without network shows when that is back, also where no event gets through', async () => {
  const selectList = OngoingSessionsEndpoints.endpoints.getOngoingSessions.select();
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
