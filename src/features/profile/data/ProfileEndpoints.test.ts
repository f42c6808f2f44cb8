import { setTimeout as wait } from 'node:timers/promises';

import { api } from '@/app/cache/api';
import { Storage } from '@/app/storage/Storage';
import type { Profile } from '@/backend_client';
import { AuthenticationService } from '@/features/auth/data/state/AuthenticationService';
import { profilePayload } from '@/features/auth/data/profile_form/profileFormValues';
import { selectIsAuthenticated, setIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';

import { openApp } from '../../../../test/openApp';
import { InvoiceEndpoints } from './InvoiceEndpoints';
import { ProfileEndpoints } from './ProfileEndpoints';
import { selectStepsPostSignUpFlow, setStepsPostSignUpFlow } from './userSetupSlice';

const { getProfile, getProfileFields, updateProfile, updateNewsAndPromotions, verifyProfile, deleteProfile } =
  ProfileEndpoints.endpoints;

let app: Awaited<ReturnType<typeof openApp>>;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());

beforeEach(async () => {
  app.store.dispatch(api.util.resetApiState());
  Storage.clearAllKeys();
  await app.control.reset();
  const token = await app.sdk.acquireToken('anna@charge.demo', 'Charge-2026');
  AuthenticationService.setAuthenticated(token, app.store.dispatch, 'password');
  app.store.dispatch(setIsAuthenticated(true));
  await app.control.forgetRequests();
});

const readProfile = () => app.store.dispatch(getProfile.initiate());
/** Waits until everything that was invalidated has been read again. */
const settle = async () => {
  const running = () => app.store.dispatch(api.util.getRunningQueriesThunk());
  while (running().length > 0) await Promise.all(running());
};
const cachedProfile = () => getProfile.select()(app.store.getState()).data;

test.each<[Profile['locale'], string]>([
  [null, 'en'],
  ['sv' as Profile['locale'], 'sv-SE'],
])('a profile’s language %j is read as %s', async (locale, language) => {
  await app.control.intervene({ verb: 'GET', path: '/app/profile', status: 200, body: { id: 1, locale } });
  expect((await readProfile()).data).toMatchObject({ id: 1, locale: language });
});

test('without a chosen country the fields are asked for without one, the invoice details with an empty one', async () => {
  expect((await app.store.dispatch(getProfileFields.initiate())).data?.fields).toBeDefined();
  await app.store.dispatch(InvoiceEndpoints.endpoints.getInvoiceDetails.initiate());
  const [fields] = await app.control.requests('GET', '/app/settings/user');
  const [invoice] = await app.control.requests('GET', '/app/invoice_details');
  expect([fields?.query, invoice?.query]).toEqual(['', 'operatorCountry=']);
});

test('a saved change shows before the profile has been read again', async () => {
  await readProfile();
  const reading = await app.control.hold({ verb: 'GET', path: '/app/profile' });
  await app.store.dispatch(updateProfile.initiate({ city: 'Potsdam' }));
  expect(cachedProfile()).toMatchObject({ firstName: 'Anna', city: 'Potsdam' });
  await reading.letGo();
  await settle();
});

test.each([
  [
    'with what was changed on another phone',
    undefined,
    expect.objectContaining({ firstName: 'Anna', lastName: 'Weber', city: 'Potsdam' }),
  ],
  ['alone where the profile can’t be read', 500, { city: 'Potsdam' }],
])('a change of the profile goes out %s', async (_, status, sent) => {
  await readProfile();
  await app.sdk.profile().updateProfile({ payload: { lastName: 'Weber' } });
  await app.control.forgetRequests();
  if (status) await app.control.intervene({ verb: 'GET', path: '/app/profile', status });
  await app.store.dispatch(updateProfile.initiate(profilePayload({ city: 'Potsdam' })));
  const [change] = await app.control.requests('PATCH', '/app/profile');
  expect(change?.body).toEqual(sent);
  await settle();
});

test('consent to news shows at once and goes back when it is refused', async () => {
  await readProfile();
  const before = Boolean(cachedProfile()?.receiveNewsAndPromotions);
  const toggle = () => app.store.dispatch(updateNewsAndPromotions.initiate(!before));

  await app.control.intervene({ verb: 'PATCH', path: '/app/profile', status: 500 });
  const refused = toggle();
  expect(cachedProfile()?.receiveNewsAndPromotions).toBe(!before);
  await refused;
  await settle();
  expect(Boolean(cachedProfile()?.receiveNewsAndPromotions)).toBe(before);

  expect((await toggle()).data).toEqual({ receiveNewsAndPromotions: !before });
  expect(cachedProfile()?.receiveNewsAndPromotions).toBe(!before);
  await settle();
});

test('two refused changes of the consent leave what the backend holds', async () => {
  await readProfile();
  const before = Boolean(cachedProfile()?.receiveNewsAndPromotions);
  await app.control.intervene({ verb: 'PATCH', path: '/app/profile', status: 500, times: 2 });
  await Promise.all([!before, before].map((consent) => app.store.dispatch(updateNewsAndPromotions.initiate(consent))));
  await settle();
  expect(Boolean(cachedProfile()?.receiveNewsAndPromotions)).toBe(before);
});

test.each([
  ['an earlier one', () => app.store.dispatch(updateNewsAndPromotions.initiate(true))],
  [
    'a save of the whole profile',
    () => app.store.dispatch(updateProfile.initiate(profilePayload({ city: 'Potsdam' }))),
  ],
])('the last choice about news holds, however slow %s is', async (_, begin) => {
  await app.sdk.profile().updateProfile({ payload: { receiveNewsAndPromotions: true } });
  const slow = await app.control.hold({ verb: 'PATCH', path: '/app/profile' });
  const first = begin();
  await slow.reached();
  const last = app.store.dispatch(updateNewsAndPromotions.initiate(false));
  // Gives the last change time to overtake the first, if it could.
  await Promise.race([last, wait(200)]);
  await slow.letGo();
  await first;
  await last;
  await settle();
  expect((await app.sdk.profile().getProfile({})).receiveNewsAndPromotions).toBe(false);
});

test.each([
  ['has begun before the change', 'GET'],
  ['overtakes it', 'PATCH'],
] as const)('a withdrawn consent stays withdrawn when a read %s', async (_, slower) => {
  await app.sdk.profile().updateProfile({ payload: { receiveNewsAndPromotions: true } });
  const { data: body } = await readProfile();
  const stale = slower === 'GET' && { status: 200, body };
  const held = await app.control.hold({ verb: slower, path: '/app/profile', ...stale });
  const tasks = {
    GET: () => app.store.dispatch(getProfile.initiate(undefined, { forceRefetch: true })),
    PATCH: () => app.store.dispatch(updateNewsAndPromotions.initiate(false)),
  };
  const slow = tasks[slower]();
  await held.reached();
  await tasks[slower === 'GET' ? 'PATCH' : 'GET']();
  await held.letGo();
  await slow;
  await settle();
  expect(cachedProfile()?.receiveNewsAndPromotions).toBe(false);
});

test('a wrong code leaves the profile alone, a right one reads it again', async () => {
  await readProfile();
  const verify = async (status: number) => {
    await app.control.intervene({ verb: 'POST', path: '/app/profile/verify', status });
    await app.store.dispatch(verifyProfile.initiate({ code: '123456', type: 'email' }));
    await settle();
    return (await app.control.requests('GET', '/app/profile')).length;
  };
  expect([await verify(422), await verify(200)]).toEqual([1, 2]);
});

test('with the account goes everything that the app knows of its user', async () => {
  app.store.dispatch(setStepsPostSignUpFlow(['UserDetails']));
  await app.control.intervene({ verb: 'DELETE', path: '/app/profile', status: 500 });
  await app.store.dispatch(deleteProfile.initiate());
  expect(selectIsAuthenticated(app.store.getState())).toBe(true);

  await app.store.dispatch(deleteProfile.initiate());
  expect(selectIsAuthenticated(app.store.getState())).toBe(false);
  expect(selectStepsPostSignUpFlow(app.store.getState())).toEqual([]);
  expect(AuthenticationService.getAuthToken()).toBeNull();
});

test('an account whose deletion got no answer is soon known to be gone', async () => {
  await app.control.intervene({ verb: 'DELETE', path: '/app/profile', loseAnswer: true });
  await app.store.dispatch(deleteProfile.initiate());
  expect(selectIsAuthenticated(app.store.getState())).toBe(false);
  expect(await app.control.requests('POST', '/app/oauth/token')).toHaveLength(2);
});

test('a user who signs in while another account is being deleted stays signed in', async () => {
  const removal = await app.control.hold({ verb: 'DELETE', path: '/app/profile' });
  const removed = app.store.dispatch(deleteProfile.initiate());
  await removal.reached();
  app.store.dispatch(AuthenticationService.resetAppState());
  await app.holdToken('ben@charge.demo');
  await removal.letGo();
  await removed;
  expect(app.sdk.getToken()).not.toBeNull();
});
