/*
 * Runs the hook in an opened app, against a tree of screens that the tests make up, and checks
 * when it turns true and when it falls back to false. Sessions and home chargers go straight into
 * the store's query cache, so no request has to be answered. `open` swaps the tree and then tells
 * the hook of the move, while `comeBack` plays a return to the app. The tests share one app and
 * the variable `tree`, so each clears the tree and signs in before it runs the hook, and unmounts
 * the hook when done.
 */
import { act } from 'react';

import { shownTree } from '@/app/routes/navigateTo';
import { setCurrentAppState } from '@/app/state/genericAppState';
import type { OngoingSessionGroup } from '@/backend_client';
import { SessionEndpoints } from '@/features/active_session/data/SessionEndpoints';
import { setIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { AuthenticationService } from '@/features/auth/data/state/AuthenticationService';
import type { HomeCharger } from '@/features/home_charging/data/homeChargerRules';
import { PersonalChargingReads } from '@/features/home_charging/data/PersonalChargingReads';
import { useIsAtBank } from '@/features/payments/components/pages/useIsAtBank';

import { openApp, type TestApp } from '../../../test/openApp';
import { runHook } from '../../../test/runHook';
import { useIsWithSession } from './useIsWithSession';

/**
 * While this is undefined the hook finds no session's screen, although `isReady` says true.
 */
let tree: object | undefined;
let tellMove = () => {};
jest.spyOn(shownTree, 'isReady').mockReturnValue(true);
jest.spyOn(shownTree, 'getRootState').mockImplementation(() => tree as ReturnType<typeof shownTree.getRootState>);
// The hook adds its listener anew at each draw, so the latest one takes the place of the one
// before, and the returned function has nothing to remove.
jest.spyOn(shownTree, 'addListener').mockImplementation((_, listener) => {
  tellMove = listener as () => void;
  return () => undefined;
});

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());

/** Shows the last of these screens, while another tab holds an earlier session's summary. */
const open = (...names: string[]) =>
  act(async () => {
    const shown = { type: 'stack', index: names.length - 1, routes: names.map((name) => ({ name })) };
    const other = { type: 'stack', index: 0, routes: [{ name: 'SessionSummary' }] };
    // Index 1 is the tab in sight. The summary in tab 0 must not count, or
    // `open('PublicCharging')` could not end the wait.
    tree = { type: 'tab', index: 1, routes: [other, shown].map((state) => ({ name: 'Stack', state })) };
    tellMove();
  });
const comeBack = async () => {
  await act(async () => app.store.dispatch(setCurrentAppState('background')));
  await act(async () => app.store.dispatch(setCurrentAppState('active')));
};
const signOut = () => act(async () => app.store.dispatch(AuthenticationService.resetAppState()));

test.each([
  ['leave its summary', () => open('PublicCharging')],
  ['sign out', signOut],
])('who has charged isn’t asked about new terms until they %s', async (_, end) => {
  tree = undefined;
  app.store.dispatch(setIsAuthenticated(true));
  const busy = await runHook(app, useIsWithSession);
  const run = async (...sessions: object[]) => {
    const value = [{ sessions } as OngoingSessionGroup];
    const entry = { endpointName: 'getOngoingSessions', arg: undefined, value } as const;
    await act(async () => void app.store.dispatch(SessionEndpoints.util.upsertQueryEntries([entry])));
    return busy.current;
  };
  // The third answer stays true though no session is left: the hook looks again only at a move or
  // a return.
  expect([await run(), await run({ status: 'active' }), await run()]).toEqual([false, true, true]);
  const { unmount: leaveBank } = await runHook(app, useIsAtBank);
  // No session runs and the tree is undefined here, so only lasting work can keep the hook true
  // through this return.
  await comeBack();
  expect(busy.current).toBe(true);
  leaveBank();
  // The summary lies below the top screen, at index 1 of 0 to 2, and still counts.
  await open('PublicCharging', 'SessionSummary', 'ChangeSessionPaymentMethod');
  await comeBack();
  expect(busy.current).toBe(true);
  await end();
  expect(busy.current).toBe(false);
  busy.unmount();
});

test.each([
  ['who charges at home isn’t asked meanwhile', true],
  ['whose guest charges there is', false],
])('%s', async (_, isOwner) => {
  tree = undefined;
  app.store.dispatch(setIsAuthenticated(true));
  // The session is active in both cases; `isOwner` alone decides.
  const value = [{ id: 601, evses: [{ session: { status: 'active', isOwner } }] }] as unknown as HomeCharger[];
  const entry = { endpointName: 'getPersonalChargePoints', arg: undefined, value } as const;
  await act(async () => void app.store.dispatch(PersonalChargingReads.util.upsertQueryEntries([entry])));
  const busy = await runHook(app, useIsWithSession);
  expect(busy.current).toBe(isOwner);
  busy.unmount();
});
