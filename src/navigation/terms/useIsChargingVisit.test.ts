import { act } from 'react';

import { setCurrentAppState } from '@/app/state/genericAppState';
import type { OngoingSessionGroup } from '@/backend_client';
import { SessionEndpoints } from '@/features/active_session/data/SessionEndpoints';
import { AuthenticationService } from '@/features/auth/data/state/AuthenticationService';
import { useIsAtBank } from '@/features/payments/components/pages/useIsAtBank';

import { openApp, type TestApp } from '../../../test/openApp';
import { runHook } from '../../../test/runHook';
import { useIsChargingVisit } from './useIsChargingVisit';

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());

const comeBack = async () => {
  await act(async () => app.store.dispatch(setCurrentAppState('background')));
  await act(async () => app.store.dispatch(setCurrentAppState('active')));
};
const signOut = () => act(async () => app.store.dispatch(AuthenticationService.resetAppState()));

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
  const { unmount: leaveBank } = await runHook(app, useIsAtBank);
  await comeBack();
  expect(visit.current).toBe(true);
  leaveBank();
  await end();
  expect(visit.current).toBe(false);
  visit.unmount();
});
