import type { EmbeddedApp, EmbeddedWebAppTrigger } from '@/backend_client';

import { openApp, type TestApp } from '../../../../test/openApp';
import { EmbeddedWebAppEndpoints } from './EmbeddedWebAppEndpoints';
import type { EmbeddedAppParams } from './embeddedWebAppSlice';
import { openingFailure } from './openingFailure';
import { getDomainFromUrl, urlsMatch } from './pageAddresses';
import { selectAppToTrigger } from './selectAppToTrigger';
import { appToTrigger, type TriggerSituation } from './triggerRules';

const URL = 'https://apps.charge.demo/a';

test.each([
  ['https://apps.charge.demo/a/', true],
  ['https://apps.charge.demo/a//', false],
  ['https://apps.charge.demo/A', false],
  ['https://apps.charge.demo/a?b', false],
])('%s is the address of the app: %s', (address, expected) => {
  expect(urlsMatch(address, URL)).toBe(expected);
});

test.each([
  [' https://a.demo:80/b', 'a.demo:80'],
  ['HTTP://a.demo?b', 'a.demo'],
  ['a.demo#b', 'a.demo'],
  ['https:///b', ''],
  [' ', ''],
])('the host of "%s" is "%s"', (address, host) => {
  expect(getDomainFromUrl(address)).toBe(host);
});

const guest = { isSignedIn: false, isAlreadyAuthenticated: false };
const user = { isSignedIn: true, isAlreadyAuthenticated: false, profile: { userGroupIds: [5] } };

interface Case {
  trigger: EmbeddedWebAppTrigger;
  apps: Partial<EmbeddedApp>[];
  params?: EmbeddedAppParams;
  by: Omit<TriggerSituation, 'apps'>;
  /** The index of the app that opens. */
  opens: number | null;
}

test.each<Case>([
  {
    trigger: 'login',
    apps: [{ trigger: 'on_sign_up' }, { trigger: 'login' }, { trigger: 'login' }],
    by: user,
    opens: 1,
  },
  { trigger: 'login', apps: [{ trigger: 'login' }], by: { ...user, isAlreadyAuthenticated: true }, opens: null },
  { trigger: 'login', apps: [{ trigger: 'login' }], by: guest, opens: null },
  { trigger: 'on_sign_up', apps: [{ trigger: 'on_sign_up' }], params: { url: `${URL}/` }, by: guest, opens: 0 },
  { trigger: 'on_sign_up', apps: [{ trigger: 'on_sign_up' }], params: { url: URL }, by: user, opens: null },
  { trigger: 'on_sign_up', apps: [{ trigger: 'on_sign_up' }], by: guest, opens: null },
  { trigger: 'no_trigger', apps: [{ url: 'https://b.demo' }, {}], params: { url: URL }, by: guest, opens: 1 },
  {
    trigger: 'no_trigger',
    apps: [{ trigger: 'no_trigger' }],
    params: { url: 'https://b.demo' },
    by: guest,
    opens: null,
  },
  { trigger: 'no_trigger', apps: [{}], by: guest, opens: null },
  { trigger: 'on_evse_selected', apps: [{ trigger: 'on_evse_selected', userGroupIds: [4, 5] }], by: user, opens: 0 },
  { trigger: 'on_evse_selected', apps: [{ trigger: 'on_evse_selected', userGroupIds: [4] }], by: user, opens: null },
  { trigger: 'on_evse_selected', apps: [{ trigger: 'on_evse_selected', userGroupIds: [5] }], by: guest, opens: null },
  ...(
    [
      ['7', 0],
      [5, null],
      [undefined, null],
    ] as const
  ).map(([subscriptionId, opens]): Case => ({
    trigger: 'on_subscription_cancel',
    apps: [{ trigger: 'on_subscription_cancel', subscriptionPlanIds: [3, 7] }],
    params: { subscriptionId },
    by: user,
    opens,
  })),
])('an app at $trigger, case $#', ({ trigger, apps, params, by, opens }) => {
  const offered = apps.map((app, id): EmbeddedApp => ({ id, url: URL, ...app }));
  expect(appToTrigger({ apps: offered, ...by }, trigger, params)?.id ?? null).toBe(opens);
  expect(appToTrigger(by, trigger, params)).toBeUndefined();
});

describe('with a backend', () => {
  const { getEmbeddedApps, getEmbeddedAppContent } = EmbeddedWebAppEndpoints.endpoints;
  let app: TestApp;
  beforeAll(async () => {
    app = await openApp();
  });
  afterAll(() => app.close());

  test('the app behind a charger’s button comes as a page; a refusal tells the operator’s number', async () => {
    const { dispatch } = app.store;
    await dispatch(getEmbeddedApps.initiate(undefined));
    const offered = selectAppToTrigger(app.store.getState(), 'on_evse_custom_button');
    expect(offered).toMatchObject({ buttonLabel: { en: 'Pay for parking' } });

    const opening = { id: offered?.id ?? 0, trigger: 'on_evse_custom_button', params: { evseId: 1 } } as const;
    const fresh = { forceRefetch: true };
    expect((await dispatch(getEmbeddedAppContent.initiate(opening))).data).toMatch(/^<!doctype html>/);

    const path = '/app/embedded-urls/{id}/trigger';
    await app.control.intervene({ verb: 'GET', path, status: 422, body: { errorCode: 1234 } });
    const { error } = await dispatch(getEmbeddedAppContent.initiate(opening, fresh));
    expect(openingFailure('on_evse_selected', error)).toEqual({
      text: 'embedded-web-app:on-evse-selected-error-message',
      errorCode: 1234,
    });

    await app.control.intervene({ verb: 'GET', path, loseAnswer: true });
    const { error: lost } = await dispatch(getEmbeddedAppContent.initiate(opening, fresh));
    expect(openingFailure('login', lost)).toEqual({ text: 'embedded-web-app:error-message' });
  });
});
