/*
 * Plays a sign-in during which the app ends, then signs in again. In the first case the earlier
 * result is still stored and is used without another page; in the second the storage was emptied,
 * so a new page opens.
 */
import { auth0Identity } from '@/platform/identity/auth0Identity';
import { keyValueStore } from '@/platform/key_value_store/KeyValueStore';

import { auth0 } from '../fakes/auth0';
import { phone } from '../harness/phone';
import { until } from '../harness/user';

test.each([
  ['who signed in with Auth0 while Android ended the app needn’t do so again', () => {}, 'id from before', 0],
  [
    'what came of an Auth0 sign-in doesn’t sign in the phone’s next user',
    () => keyValueStore.keys().forEach((key) => keyValueStore.remove(key)),
    'id',
    1,
  ],
])('%s', async (_, meanwhile, idToken, pagesMore) => {
  const tenant = { domain: 'sign-in.example', clientId: 'client' };
  const pages = () => phone.callsOf('A0Auth0.webAuth').length;
  // Calls add up over both cases, so pages are counted from here.
  const before = pages();
  auth0.endsApp = true;
  void auth0Identity.signIn(tenant);
  // The page must have opened before the flag is reset, or the first sign-in would no longer be
  // cut short.
  await until(() => expect(pages()).toBe(before + 1));
  auth0.endsApp = false;
  meanwhile();
  expect(await auth0Identity.signIn(tenant)).toMatchObject({ idToken });
  expect(pages()).toBe(before + 1 + pagesMore);
  // An earlier result serves once: even in the first case, this third sign-in gives the new `id`.
  expect(await auth0Identity.signIn(tenant)).toMatchObject({ idToken: 'id' });
});
