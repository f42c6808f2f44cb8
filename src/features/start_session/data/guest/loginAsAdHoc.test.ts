import { AuthenticationService } from '@/features/auth/data';
import { setIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { loginAsAdHoc } from './loginAsAdHoc';

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());

test('who signs in while the guest’s first request is under way keeps the token', async () => {
  const token = await app.holdToken();
  const login = app.store.dispatch(loginAsAdHoc());
  AuthenticationService.setToken(token);
  app.store.dispatch(setIsAuthenticated(true));

  expect(await login).toBe(false);
  expect(AuthenticationService.getAuthToken()).toEqual(token);
});
