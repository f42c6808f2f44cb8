import { api } from '@/app/cache/api';
import { SettingsEndpoints } from '@/features/operator_settings/data/SettingsEndpoints';

import type { ControlClient } from '../../../../../local_backend/controlClient';
import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook, until } from '../../../../../test/runHook';
import { useShouldShowSubscriptionInfo } from './useShouldShowSubscriptionInfo';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
beforeEach(async () => {
  await app.control.reset();
  await app.holdToken();
  app.store.dispatch(api.util.resetApiState());
  await app.control.changeUser('anna@charge.demo', { subscription: null });
});
afterAll(() => app.close());

test.each<[string, (control: ControlClient) => Promise<unknown>, boolean, boolean]>([
  [
    'whose plan can’t be read',
    (control) => control.intervene({ verb: 'GET', path: '/app/settings/subscriptions', status: 500 }),
    false,
    false,
  ],
  [
    'whose plan runs on where plans were switched off',
    (control) => control.changeOperator('DE', { global: { features: { subscriptions: { isEnabled: false } } } }),
    true,
    false,
  ],
  ['whose plan runs on, no longer offered', (control) => control.changeOperator('DE', { plans: [] }), true, false],
  ['without a plan, where none is offered', (control) => control.changeOperator('DE', { plans: [] }), false, true],
  [
    'whose plan runs on, and who can’t read what is offered',
    (control) => control.intervene({ verb: 'GET', path: '/app/subscriptions/plans', status: 500 }),
    true,
    false,
  ],
  ['who can buy the plan', async () => {}, true, true],
])('an owner %s', async (_, arrange, ownerHasActiveSubscription, isToldToSubscribe) => {
  await arrange(app.control);
  await app.store.dispatch(SettingsEndpoints.endpoints.getSettings.initiate(undefined));
  const charger = {
    isOwner: true,
    subscription: { subscriptionRequired: true, subscriptionPlanIds: [13] },
    ownerHasActiveSubscription,
  };
  const hook = await runHook(app, () => useShouldShowSubscriptionInfo(charger));
  await until(() => hook.current !== undefined);
  expect(hook.current).toBe(isToldToSubscribe);
  hook.unmount();
});

test('a member’s page waits for no plans', async () => {
  const charger = {
    isOwner: false,
    subscription: { subscriptionRequired: true, subscriptionPlanIds: [13] },
    ownerHasActiveSubscription: true,
  };
  const hook = await runHook(app, () => useShouldShowSubscriptionInfo(charger));
  expect(hook.current).toBe(false);
  hook.unmount();
});
