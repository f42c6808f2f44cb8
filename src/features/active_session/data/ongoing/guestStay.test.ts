import { AuthEndpoints } from '@/features/auth/data/AuthEndpoints';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { endGuestStay } from './guestStay';

jest.mock('@/app/cache/rtkBackoff', () => ({ rtkBackoff: () => async () => undefined }));

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());

test.each<[string, boolean, () => unknown]>([
  ['is done', false, () => undefined],
  [
    'charges',
    true,
    () => app.sdk.sessions().createSessionStart({ payload: { evseId: 20_001, paymentMethodId: 'wallet' } }),
  ],
  [
    'may owe something',
    true,
    () => app.control.intervene({ verb: 'GET', path: '/app/session/unpaid', status: 500, times: 3 }),
  ],
])('a guest who %s keeps their token: %s', async (_, isKept, prepare) => {
  await app.store.dispatch(AuthEndpoints.endpoints.adHocLogin.initiate()).unwrap();
  await prepare();
  await app.store.dispatch(endGuestStay());
  expect(Boolean(app.sdk.getToken())).toBe(isKept);
});
