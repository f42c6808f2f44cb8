import { act } from 'react';

import { setCurrentAppState } from '@/app/state/genericAppState';
import type { OngoingSessionGroup } from '@/backend_client';
import { SessionEndpoints } from '@/features/active_session/data/SessionEndpoints';
import { AuthenticationService } from '@/features/auth/data/state/AuthenticationService';

import { openApp, type TestApp } from '../../../test/openApp';
import { runHook } from '../../../test/runHook';
import { useIsChargingVisit } from './useIsChargingVisit';

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());

const comeBack = () => {
  app.store.dispatch(setCurrentAppState('background'));
  app.store.dispatch(setCurrentAppState('active'));
};
const signOut = () => app.store.dispatch(AuthenticationService.resetAppState());

test.each([
  ['they come back to the app', comeBack],
  ['they sign out', signOut],
])('who has charged isn’t asked about new terms until %s', async (_, end) => {
  const visit = await runHook(app, useIsChargingVisit);
  const run = async (...sessions: object[]) => {
    const value = [{ sessions } as OngoingSessionGroup];
    const entry = { endpointName: 'getOngoingSessions', arg: undefined, value } as const;
    await act(async () => void app.store.dispatch(SessionEndpoints.util.upsertQueryEntries([entry])));
    return visit.current;
  };
  expect([await run(), await run({ status: 'active' }), await run()]).toEqual([false, true, true]);
  await act(async () => end());
  expect(visit.current).toBe(false);
  visit.unmount();
});
