import { openApp, type TestApp } from '../../../test/openApp';
import type { Occasion } from './firstReads';
import { readForUser } from './readForUser';

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
beforeEach(async () => {
  await app.control.reset();
  await app.holdToken();
  // The operator's settings, without anyone signed in yet.
  await app.store.dispatch(readForUser('signedIn'));
  await app.control.forgetRequests();
});
afterAll(() => app.close());

test.each<[Occasion, string[]]>([
  ['token', ['/app/terms']],
  ['homeAhead', ['/app/personal/charge-points']],
  ['signIn', ['/app/profile', '/app/profile/payment_methods', '/app/session/ongoing', '/app/settings/user']],
  ['signUp', ['/app/profile', '/app/profile/payment_methods', '/app/settings/user']],
  ['signedIn', ['/app/invoice_details', '/app/settings/global']],
])('at “%s” all that is due is asked for, whatever is known', async (occasion, paths) => {
  await app.store.dispatch(readForUser(occasion));
  expect((await app.control.requests()).map(({ path }) => path).toSorted()).toEqual(paths);
});

test('nobody is let in without their running sessions, though the app starts without', async () => {
  await app.control.intervene({ verb: 'GET', path: '/app/session/ongoing', status: 500 });
  await expect(app.store.dispatch(readForUser('signIn'))).rejects.toMatchObject({ response: { status: 500 } });
});
