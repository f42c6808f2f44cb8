import { buildConfiguration } from '@brand/buildConfiguration';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { ProfileVerifyEndpoints } from './ProfileVerifyEndpoints';

const { sendVerifyEmailLink } = ProfileVerifyEndpoints.endpoints;

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
  buildConfiguration.backendConfiguration.host.public = new URL(app.sdk.endpoint).host;
});
afterAll(() => app.close());

test('the link of the e-mail confirms the address, an expired one says so', async () => {
  await app.sdk.register('new@charge.demo', 'Charge-2026', undefined, undefined, 'en');
  await app.sdk.profile().createProfileResendCode({ payload: { type: 'email' } });
  const link = (await app.control.messages()).at(-1)?.link ?? '';

  expect(await app.store.dispatch(sendVerifyEmailLink.initiate(link))).toHaveProperty('data');
  expect((await app.sdk.profile().getProfile({})).email_verified_at).toBeTruthy();
  const expired = new URL('0-expired', link).href;
  expect((await app.store.dispatch(sendVerifyEmailLink.initiate(expired))).error).toMatchObject({
    response: { status: 404 },
  });
});

test('nobody else’s address is asked', async () => {
  const ask = jest.spyOn(globalThis, 'fetch');
  expect(await app.store.dispatch(sendVerifyEmailLink.initiate('https://evil.example/'))).toHaveProperty('error');
  expect(ask).not.toHaveBeenCalled();
});
