import { auth0Identity } from '@/platform/identity/auth0Identity';

import { auth0 } from '../fakes/auth0';
import { phone } from '../harness/phone';
import { until } from '../harness/user';

test('who signed in with Auth0 while Android ended the app needn’t do so again', async () => {
  const tenant = { domain: 'sign-in.example', clientId: 'client' };
  const pages = () => phone.callsOf('A0Auth0.webAuth');
  auth0.endsApp = true;
  void auth0Identity.signIn(tenant);
  await until(() => expect(pages()).toHaveLength(1));
  auth0.endsApp = false;
  expect(await auth0Identity.signIn(tenant)).toMatchObject({ idToken: 'id from before' });
  expect(pages()).toHaveLength(1);
  expect(await auth0Identity.signIn(tenant)).toMatchObject({ idToken: 'id' });
});
