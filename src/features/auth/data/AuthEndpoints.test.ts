import { LoginGrantTypeEnum } from '@/backend_client';

import { openApp } from '../../../../test/openApp';
import { AuthEndpoints } from './AuthEndpoints';

const { login } = AuthEndpoints.endpoints;

let app: Awaited<ReturnType<typeof openApp>>;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());

test('login', async () => {
  const result = await app.store.dispatch(
    login.initiate({
      grantType: LoginGrantTypeEnum.Password,
      loginType: 'password',
      data: { email: 'anna@charge.demo', password: 'Charge-2026' },
    }),
  );
  expect(result).toEqual({ data: { isAuthenticated: true } });
});
