import { t } from '@/app/localisation/texts';
import type { UserSubscription } from '@/backend_client';
import type { AskBank } from '@/features/payments/data/processor/transactionRules';
import { openPayments } from '@/features/payments/data/wallet/openPayments';
import { type DebtEnd, payDebt } from '@/features/payments/data/wallet/payDebt';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { tryFaults } from '../../../../../test/tryFaults';
import { readSubscriptionSettingsAgain, SubscriptionsEndpoints } from '../SubscriptionsEndpoints';
import type { PlanPayment } from '../plans/planPayment';
import { ActionType } from './ActionType';
import { planDebt } from './planDebt';
import {
  type ActionSteps,
  activateSubscription,
  cancelAuthentication,
  cancelSubscription,
  type Outcome,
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

/** `askBank` has the user answer their bank. */
type Others = Partial<ActionSteps> & { askBank?: AskBank };

const steps = async ({ askBank = async () => true, ...others }: Others = {}): Promise<ActionSteps> => {
  const { dispatch } = app.store;
  return {
    t,
    held: await held(),
    dueAmount: '25,60 €',
    activate: (payload) => dispatch(endpoints.activateSubscriptionPlan.initiate(payload)),
    cancel: () => dispatch(endpoints.cancelSubscriptionPlan.initiate()),
    cancelSCA: (id) => dispatch(endpoints.cancelTransactionSCA.initiate(id)),
    readSettings,
    authenticateDue: (payment) => dispatch(openPayments.ask('plan', payment, askBank)),
    settleDue: () => dispatch(openPayments.settle('plan')),
    ...others,
  };
};

const card = async () => (await app.sdk.payment().getProfilePaymentMethods({}))[0];
const giveCard = async (name: string) => {
  const method = await card();
  await app.control.changeUser(OTTO, { paymentMethods: method && [{ ...method, name }] });
};
const change = (subscription: Partial<UserSubscription> | null) => app.control.changeUser(OTTO, { subscription });

const begin = async (type: ActionType = ActionType.Switch, others?: Others, payment?: PlanPayment) => {
  const plan = (await app.sdk.subscriptions().getSubscriptionPlans({})).find(({ id }) => id === CITY);
  if (!plan) throw new Error('No such plan');
  return activateSubscription(await steps(others), type, {
    plan,
    payment: payment ?? { isExternal: false, method: await card() },
  });
};
const cancel = async (others?: Others) => cancelSubscription(await steps(others));
const pay = async (askBank: AskBank = async () => true, nameless = false) => {
  await held();
  const linesOf = (own?: UserSubscription | null) => [`${own?.status} ${own?.fees?.totalAmount.due}`];
  const debt = app.store.dispatch(planDebt((await card())?.id ?? 0, linesOf));
  const read = async () => ({ ...(await debt.read()), payment: undefined });
  return app.store.dispatch(payDebt({ name: 'plan', ...debt, ...(nameless && { read }) }, askBank));
};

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
  isSaidDone: (ends) => ends.every((end) => end === 'paid'),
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

const atBank =
  (answer: 'confirmed' | 'declined'): AskBank =>
  async ({ id }) => {
    await fetch(`${app.url}/bank/payments/${id}/${answer}`);
    return answer === 'confirmed';
  };
const closeSheet: AskBank = async () => {
  throw new Error('Canceled');
};

test.each<[string, AskBank, DebtEnd]>([
  ['confirmed', atBank('confirmed'), 'paid'],
  ['declined', atBank('declined'), 'notPaid'],
  ['left open', async () => false, 'waiting'],
  ['left open, and no longer called failed', () => change({ hasFailedPayment: false }).then(() => false), 'waiting'],
  ['closed in the sheet', closeSheet, 'notPaid'],
])('what came of a payment that is %s', async (_, askBank, end) => {
  await giveCard('Visa 3155');
  await change({ hasFailedPayment: true });
  expect(await pay(askBank)).toBe(end);
});

test('a payment that waits for the bank is asked about again, not begun once more', async () => {
  await giveCard('Visa 3155');
  await change({ hasFailedPayment: true });
  await pay(async () => false);
  await app.control.forgetRequests();
  expect(await pay(atBank('confirmed'))).toBe('paid');
  expect(await app.control.requests('POST', '/app/subscriptions/pay')).toEqual([]);
});

test('a payment that the bill doesn’t name is cancelled when its question is left, and another pays', async () => {
  await giveCard('Visa 3155');
  await change({ status: 'suspended', hasFailedPayment: true });
  const asked: (number | undefined)[] = [];
  const leave: AskBank = async ({ id }) => {
    asked.push(id);
    return false;
  };
  expect(await pay(leave, true)).toBe('notPaid');
  expect(await pay(atBank('confirmed'), true)).toBe('paid');
  await fetch(`${app.url}/bank/payments/${asked[0]}/confirmed`);
  expect(await timesPaid(25.6)()).toBe(1);
});

const switchPlan = (others: Others) => begin(ActionType.Switch, others);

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
  const { isDone = false } = await act({
    askBank: async (transaction) => {
      await giveCard(next);
      // The backend hears of it a moment later.
      setTimeout(() => void atBank('confirmed')(transaction), 50);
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
  const { toast } = await begin(ActionType.Failed, {}, { isExternal: false });
  expect(toast?.text).toBe('Activation failed');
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
  const askBank: AskBank = ({ id = 0 }) => {
    asked.push(id);
    return leave(id);
  };
  await Promise.race([cancel({ askBank }), new Promise((resolve) => setTimeout(resolve, 500))]);
  await cancel({ askBank: atBank('confirmed') });
  await fetch(`${app.url}/bank/payments/${asked[0]}/confirmed`);
  expect([await timesPaid(25.6)(), (await held())?.status]).toEqual([1, 'cancelled']);
});
