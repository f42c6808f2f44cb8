import { api } from '@/app/cache/api';
import { SubscriptionsApiTag } from '@/app/cache/tags';
import type { UserSubscription } from '@/backend_client';
import { TermsEndpoints } from '@/features/auth/data/terms/TermsEndpoints';

import { DEMO_EMAILS } from '../../../../local_backend/seeds/drivers';
import { eventually } from '../../../../test/eventually';
import { openApp, type TestApp } from '../../../../test/openApp';
import {
  readOwnPlan,
  readSubscriptionSettingsAgain,
  selectUserSubscription,
  SubscriptionsEndpoints,
  updateUserSubscription,
} from './SubscriptionsEndpoints';

const {
  getCanUseChargingAllowance,
  getSubscriptionSettings,
  getSubscriptionPlans,
  getBillingHistory,
  activateSubscriptionPlan,
  cancelSubscriptionPlan,
} = SubscriptionsEndpoints.endpoints;
const { getTerms } = TermsEndpoints.endpoints;

const OWED = { plan: { id: 1 }, status: 'active', fees: { totalAmount: { due: 1 } } };

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
beforeEach(async () => {
  app.store.dispatch(api.util.resetApiState());
  await app.control.reset();
  await app.holdToken();
});
afterAll(() => app.close());

test('a free plan begins with its terms answered, and ends', async () => {
  const { dispatch } = app.store;
  await dispatch(getTerms.initiate());
  const { data: plans = [] } = await dispatch(getSubscriptionPlans.initiate());
  const plan = plans.find(({ price }) => price === 0);
  if (!plan) throw new Error('No free plan');

  await dispatch(activateSubscriptionPlan.initiate({ plan: plan.id, terms: { 41: false } }));
  const answered = getTerms
    .select()(app.store.getState())
    .data?.find(({ version_id }) => version_id === 41);
  expect(answered?.consent_required).toBe(false);

  const settings = dispatch(getSubscriptionSettings.initiate());
  expect((await settings).data?.userSubscription).toMatchObject({ plan: { id: plan.id }, status: 'active' });
  await dispatch(cancelSubscriptionPlan.initiate());
  expect((await settings.refetch()).data?.userSubscription).toMatchObject({ status: 'cancelled' });
});

test('a plan that needs a card says so; a lost answer tells no reason', async () => {
  const { dispatch } = app.store;
  const { data: plans = [] } = await dispatch(getSubscriptionPlans.initiate());
  const plan = plans.find(({ price = 0 }) => price > 0)?.id ?? 0;
  const refused = await dispatch(activateSubscriptionPlan.initiate({ plan }));
  expect(refused.error).toMatchObject({ response: { status: 412, data: { message: expect.any(String) } } });

  const activation = { verb: 'POST', path: '/app/subscriptions/activate' };
  const errors = { terms: ['Please accept'] };
  await app.control.intervene({ ...activation, status: 422, body: { errors } });
  const invalid = await dispatch(activateSubscriptionPlan.initiate({ plan }));
  expect(invalid.error).toMatchObject({ response: { status: 422, data: { errors } } });

  await app.control.intervene({ ...activation, loseAnswer: true });
  const lost = await dispatch(activateSubscriptionPlan.initiate({ plan }));
  expect(lost.error).not.toHaveProperty('response');
});

test('bills come in pages of one list', async () => {
  const { dispatch } = app.store;
  const { data: first } = await dispatch(getBillingHistory.initiate());
  const { data: both } = await dispatch(getBillingHistory.initiate(2));
  expect([first?.data.length, first?.lastPage]).toEqual([10, 2]);
  expect(new Set(both?.data.map(({ id }) => id)).size).toBe(12);
});

test.each([
  [{}, { userSubscription: { status: 'expired' } }],
  [[], null],
])('news of a subscription meet settings that came as %j', async (answer, expected) => {
  const { dispatch } = app.store;
  await app.control.intervene({ verb: 'GET', path: '/app/settings/subscriptions', status: 200, body: answer });
  await dispatch(getSubscriptionSettings.initiate(undefined, { forceRefetch: true }));
  dispatch(updateUserSubscription({ status: 'expired' } as UserSubscription));
  expect(getSubscriptionSettings.select()(app.store.getState()).data).toEqual(expected);
});

test('the last look at the user’s plan doesn’t use a read that began earlier', async () => {
  const { dispatch } = app.store;
  const path = '/app/settings/subscriptions';
  await dispatch(getSubscriptionSettings.initiate());
  const held = await app.control.hold({ verb: 'GET', path, status: 200, body: { userSubscription: OWED } });
  void dispatch(getSubscriptionSettings.initiate(undefined, { forceRefetch: true }));
  await held.reached();
  const look = dispatch(readOwnPlan());
  await held.letGo();
  expect(await look).toBe(true);
  expect(selectUserSubscription(app.store.getState())?.fees?.totalAmount.due).not.toBe(1);
});

test.each([
  ['an event', () => updateUserSubscription({ status: 'expired' } as UserSubscription)],
  ['a session’s end', () => api.util.invalidateTags([SubscriptionsApiTag.SubscriptionSettings])],
  ['the settings, read after an order', () => readSubscriptionSettingsAgain()],
])('whether a plan covers a charger is asked again after %s', async (_, news) => {
  const { store } = app;
  const covers = () => getCanUseChargingAllowance.select(20_001)(store.getState()).data;
  await store.dispatch(getCanUseChargingAllowance.initiate(20_001));
  expect(covers()).toBe(true);
  await app.control.changeUser(DEMO_EMAILS[0], { subscription: null });
  store.dispatch(news());
  await eventually(() => expect(covers()).toBe(false));
});
