/*
 * Checks in an opened app that an explanation already on display gains its top-up button when the
 * user's state changes, without a new error. The hook stays mounted throughout, so the second
 * expectation sees a re-render and not a fresh start.
 */
import { act } from 'react-test-renderer';

import { api } from '@/app/cache/api';
import { setIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook } from '../../../../../test/runHook';
import { useStartSessionErrors } from './useSessionErrors';

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
  await app.holdToken();
});
afterAll(() => app.close());

test('a top-up is offered as soon as the wallet is known to take one', async () => {
  const tooLow = { status: 403, message: 'Too low' };
  const hook = await runHook(app, () => useStartSessionErrors(tooLow));
  expect(hook.current).toMatchObject({ errorMessage: 'Too low', shouldShowTopUpButton: false });

  await act(async () => void app.store.dispatch(setIsAuthenticated(true)));
  // Signing in ends the skip of the top-up query. Its answer must arrive before the button can
  // show, so the running queries are awaited.
  await act(async () => {
    await Promise.all(app.store.dispatch(api.util.getRunningQueriesThunk()));
  });
  expect(hook.current?.shouldShowTopUpButton).toBe(true);
  hook.unmount();
});
