import { t } from '@/app/localisation/texts';
import type { UserSubscription } from '@/backend_client';

import { openPayments } from '@/features/payments/data/wallet/openPayments';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { tryFaults } from '../../../../../test/tryFaults';
import { readSubscriptionSettingsAgain, SubscriptionsEndpoints } from '../SubscriptionsEndpoints';
import type { PlanPayment } from '../plans/planPayment';
import { ActionType } from './ActionType';
import {
  type ActionSteps,
  activateSubscription,
  cancelAuthentication,
  cancelSubscription,
  type Outcome,
  payFailedPayment,
} from './subscriptionActions';

const { endpoints } = SubscriptionsEndpoints;
const OTTO = 'otto@charge.demo';
const CITY = 11;

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
beforeEach(async () => {
  await app.control.reset();
  await app.holdToken(OTTO);
});
afterAll(() => app.close());

const readSettings = () => app.store.dispatch(readSubscriptionSettingsAgain());
const held = async () => (await readSettings())?.userSubscription ?? undefined;

const steps = async (others?: Partial<ActionSteps>): Promise<ActionSteps> => {
  const { dispatch } = app.store;
  const { authenticate = async () => true } = others ?? {};
  return {
    t,
    held: await held(),
    dueAmount: '25,60 €',
    activate: (payload) => dispatch(endpoints.activateSubscriptionPlan.initiate(payload)),
    cancel: () => dispatch(endpoints.cancelSubscriptionPlan.initiate()),
    pay: (id) => dispatch(endpoints.payForSubscription.initiate(id)),
    cancelSCA: (id) => dispatch(endpoints.cancelTransactionSCA.initiate(id)),
    readSettings,
    authenticate,
    authenticateDue: (payment) => dispatch(openPayments.ask('plan', payment, () => authenticate(payment))),
    settleDue: () => dispatch(openPayments.settle('plan')),
    isOnBankPage: true,
    ...others,
  };
};

const card = async () => (await app.sdk.payment().getProfilePaymentMethods({}))[0];
const giveCard = async (name: string) => {
  const method = await card();
  await app.control.changeUser(OTTO, { paymentMethods: method && [{ ...method, name }] });
};
const change = (subscription: Partial<UserSubscription> | null) => app.control.changeUser(OTTO, { subscription });

const begin = async (type: ActionType = ActionType.Switch, others?: Partial<ActionSteps>, payment?: PlanPayment) => {
  const plan = (await app.sdk.subscriptions().getSubscriptionPlans({})).find(({ id }) => id === CITY);
  if (!plan) throw new Error('No such plan');
  return activateSubscription(await steps(others), type, {
    plan,
    payment: payment ?? { isExternal: false, method: await card() },
  });
};
const cancel = async (others?: Partial<ActionSteps>) => cancelSubscription(await steps(others));
const pay = async (others?: Partial<ActionSteps>) => payFailedPayment(await steps(others), (await card())?.id);

const timesPaid = (amount: number) => async () =>
  (await app.control.books()).filter((line) => line.amount === amount && line.outcome === 'paid').length;
const always = {
  refusals: [404, 412, 428],
  isSaidDone: (outcomes: Outcome[]) => outcomes.every(({ toast }) => toast?.type === 'success'),
};
const activation = {
  ...always,
  request: { verb: 'POST', path: '/app/subscriptions/activate' },
  timesDone: timesPaid(9.9),
};

tryFaults('activating', () => app, {
  ...activation,
  prepare: () => change(null),
  press: () => begin(ActionType.Activate),
});
tryFaults('switching', () => app, { ...activation, press: () => begin() });
tryFaults('cancelling', () => app, {
  ...always,
  request: { verb: 'PATCH', path: '/app/subscriptions/cancel' },
  press: () => cancel(),
  timesDone: timesPaid(25.6),
});
tryFaults('paying', () => app, {
  ...always,
  request: { verb: 'POST', path: '/app/subscriptions/pay' },
  prepare: () => change({ status: 'suspended', hasFailedPayment: true }),
  press: () => pay(),
  timesDone: timesPaid(25.6),
});

tryFaults('giving up an authentication', () => app, {
  ...always,
  request: { verb: 'PATCH', path: '/app/payment-transactions/{id}/cancel-sca' },
  refusals: [422],
  prepare: async () => {
    await change(null);
    await giveCard('Visa 3155');
    await begin(ActionType.Activate);
  },
  press: async () => {
    const waiting = await steps();
    return cancelAuthentication(waiting, waiting.held?.pendingTransaction?.id ?? 0);
  },
  timesDone: async () => (await app.control.books()).filter(({ outcome }) => outcome === 'declined').length,
});

test.each([
  ['a switch', 'Maestro 0341', begin, { toast: { text: expect.stringMatching(/25,60 €.*not changed/) } }],
  ['a switch', 'Visa 3155', begin, { toast: { text: expect.stringMatching(/25,60 €.*not activated/) } }],
  ['a cancellation', 'Maestro 0341', cancel, { closes: true, error: expect.stringMatching(/not cancelled/) }],
  ['a cancellation', 'Visa 3155', cancel, { closes: true, toast: { text: 'Cancellation failed' } }],
])('%s keeps the plan when %s does not pay what is due', async (_, name, act, outcome) => {
  await giveCard(name);
  expect(await act()).toMatchObject(outcome);
  expect(await held()).toMatchObject({ plan: { name: 'Home and Away' }, status: 'active' });
});

test('a plan that waits for the bank is not called active, and giving up brings the old one back', async () => {
  await cancel();
  await giveCard('Visa 3155');
  expect(await begin()).toEqual({});
  const waiting = await held();
  expect(waiting).toMatchObject({ plan: { id: CITY }, status: 'pending', hasFailedPayment: true });
  await cancelAuthentication(await steps(), waiting?.pendingTransaction?.id ?? 0);
  expect(await held()).toMatchObject({ plan: { name: 'Home and Away' }, status: 'cancelled' });
});

test('a user who cancels just after their bank has said yes isn’t told that the plan is cancelled', async () => {
  await change(null);
  await giveCard('Visa 3155');
  await begin(ActionType.Activate);
  const waiting = await steps();
  const id = waiting.held?.pendingTransaction?.id ?? 0;
  await fetch(`${app.url}/bank/payments/${id}/confirmed`);
  expect(await cancelAuthentication(waiting, id)).toMatchObject({ isDone: true, toast: { text: 'Thank you!' } });
});

test('a pre-paid plan begun again without an answer says so, and keeps the notice', async () => {
  await begin();
  await change({ hasFailedPayment: true });
  const lost: ActionSteps['activate'] = (payload) =>
    app.store
      .dispatch(endpoints.activateSubscriptionPlan.initiate(payload))
      .then(() => ({ error: { message: 'lost' } }));
  await giveCard('Maestro 0341');
  expect(await begin(ActionType.Failed, { activate: lost })).toEqual({
    toast: { type: 'error', text: t('subscriptionPlans:alerts.activation_failed') },
  });
});

test('a refused payment reads the settings again', async () => {
  const read = jest.fn(async () => undefined);
  await pay({ readSettings: read });
  expect(read).toHaveBeenCalled();
});

const atBank = (answer: 'confirmed' | 'declined'): Partial<ActionSteps> => ({
  authenticate: async ({ id }) => {
    await fetch(`${app.url}/bank/payments/${id}/${answer}`);
    return answer === 'confirmed';
  },
});

test.each<[string, Partial<ActionSteps>, string | undefined, boolean]>([
  ['confirmed', atBank('confirmed'), 'Thank you!', true],
  ['declined', atBank('declined'), 'Payment failed', false],
  ['left open', { authenticate: async () => false }, undefined, false],
  ['closed in the sheet', { authenticate: async () => false, isOnBankPage: false }, 'Payment failed', false],
  ['confirmed, but unread', { ...atBank('confirmed'), readSettings: async () => undefined }, 'Connection error', true],
])('what is said of a payment that is %s, and whether it can be tried again', async (_, others, text, closes) => {
  await giveCard('Visa 3155');
  await change({ hasFailedPayment: true });
  const outcome = await pay(others);
  expect([outcome.toast?.text, Boolean(outcome.closes)]).toEqual([text, closes]);
});

test.each([
  ['has paid', 'bought', 'success'],
  ['may still pay', 'open', 'warning'],
] as const)('what a cancellation %s at the bank is not paid again', async (_, end, type) => {
  await change({ status: 'suspended', hasFailedPayment: true });
  const settleDue = async () => {
    if (end === 'bought') await change({ status: 'active', hasFailedPayment: false });
    return end;
  };
  expect(await pay({ settleDue })).toMatchObject({ toast: { type } });
  expect(await app.control.requests('POST', '/app/subscriptions/pay')).toEqual([]);
});

test('a payment that waits for the bank is asked about again, not begun once more', async () => {
  await giveCard('Visa 3155');
  await change({ hasFailedPayment: true });
  await pay({ authenticate: async () => false });
  await app.control.forgetRequests();
  expect(await pay(atBank('confirmed'))).toMatchObject({ isDone: true });
  expect(await app.control.requests('POST', '/app/subscriptions/pay')).toEqual([]);
});

const switchPlan = (others: Partial<ActionSteps>) => begin(ActionType.Switch, others);

test.each([
  [
    'a switch, whose new plan the bank asks about too',
    switchPlan,
    'Visa 3155',
    { plan: { id: CITY }, status: 'pending' },
  ],
  ['a switch', switchPlan, 'Visa 4242', { plan: { id: CITY }, status: 'active' }],
  ['a cancellation', cancel, 'Visa 3155', { status: 'cancelled' }],
])('once the bank has let pay what is due, %s goes on by itself', async (_, act, next, after) => {
  await giveCard('Visa 3155');
  const { authenticate } = atBank('confirmed');
  const { isDone = false } = await act({
    authenticate: async (transaction) => {
      await giveCard(next);
      // The backend hears of it a moment later.
      setTimeout(() => void authenticate?.(transaction), 50);
      return true;
    },
  });
  expect([await held(), isDone]).toMatchObject([after, after.status !== 'pending']);
  expect(await timesPaid(25.6)()).toBe(1);
});

test.each([
  ['Visa 4242', 'active', { status: 'active', fees: { totalAmount: { due: 4.9 } } }],
  ['Maestro 0341', 'active', { status: 'suspended', hasFailedPayment: true, fees: { totalAmount: { due: 25.6 } } }],
  ['Visa 4242', 'cancelled', { status: 'expired' }],
] as const)('with %s, the period of a plan that is %s ends', async (name, status, after) => {
  await giveCard(name);
  await change({ status, endDate: '2020-01-01T00:00:00Z' });
  expect(await held()).toMatchObject(after);
});

test('a user without any payment method is told so when they press Pay', async () => {
  const [payment, activation] = [
    await payFailedPayment(await steps(), undefined),
    await begin(ActionType.Failed, {}, { isExternal: false }),
  ];
  expect([payment, activation].map(({ toast }) => toast?.text)).toEqual(['Payment failed', 'Activation failed']);
});

test.each([
  ['its page was left', async () => false],
  ['the app was closed then', () => new Promise<boolean>(() => {})],
  [
    'its page was left after a yes',
    async (id: number) => {
      await fetch(`${app.url}/bank/payments/${id}/confirmed`);
      return false;
    },
  ],
])('what is due for a plan is paid once when the bank is asked anew because %s', async (_, leave) => {
  await giveCard('Visa 3155');
  const asked: number[] = [];
  const authenticate: ActionSteps['authenticate'] = ({ id }) => {
    asked.push(id);
    return leave(id);
  };
  await Promise.race([cancel({ authenticate }), new Promise((resolve) => setTimeout(resolve, 500))]);
  await cancel(atBank('confirmed'));
  await fetch(`${app.url}/bank/payments/${asked[0]}/confirmed`);
  expect([await timesPaid(25.6)(), (await held())?.status]).toEqual([1, 'cancelled']);
});
