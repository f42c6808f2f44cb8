/*
 * Tests subscriptions end to end: a driver's client talks to a running local backend, while a
 * control client changes plans, users and operators and reads the booked payments. One backend
 * serves all tests, and a reset before each of them keeps their data apart. The helper charge runs
 * a whole session and waits for events instead of fixed times; the tests then compare the session,
 * the plan's history and the books.
 */
import type { ChargingSession, SDK } from '@/backend_client';
import { type ControlClient, createControlClient } from '../controlClient';
import { createLocalBackend, type LocalBackend } from '../createLocalBackend';
import { ANNA } from '../seeds/drivers';
import { plans } from '../seeds/plans';
import { driveAs } from '../testing/driveAs';
import { listenAs, type Listener } from '../testing/listenAs';

const PUBLIC_EVSE = 20_001;

let backend: LocalBackend;
let control: ControlClient;
let anna: SDK;
let listener: Listener;

beforeAll(async () => {
  backend = await createLocalBackend({ control: true, quiet: true, speed: 600 });
  control = createControlClient(backend.url);
});
afterAll(() => backend.close());
beforeEach(async () => {
  // Has to come before the sign-in and the listener, so that both belong to the fresh state.
  await control.reset();
  anna = await driveAs(backend.url, 'anna');
  listener = await listenAs(backend.url, [`private-user.${ANNA}`], anna.getToken()?.accessToken);
});
afterEach(() => listener.close());

const charge = async (where: string): Promise<ChargingSession> => {
  const methods = await anna.payment().getProfilePaymentMethods({});
  // An active plan that can pay shows up among the methods and is preferred; otherwise the saved
  // method 201 pays.
  const paymentMethodId = methods.find(({ methodType }) => methodType === 'subscription')?.id ?? 201;
  // Takes the first charger at home whose first EVSE has a tariff, so that the session has a
  // price.
  const home = (await anna.personal().getPersonalChargePoints({})).find(({ evses }) => evses[0]?.tariff);
  const payload = where === 'at home' ? { evseId: home?.evses[0]?.id ?? 0 } : { evseId: PUBLIC_EVSE, paymentMethodId };
  const { id } = (await anna.sessions().createSessionStart({ payload })).session;
  // Some energy has to flow first, or the amount would be 0 and settle would mark the session paid
  // without touching the plan.
  await listener.hear('SessionChanged', ({ session }: { session: ChargingSession }) => session.energy > 1000);
  await anna.sessions().createSessionEnd({ session_id: id });
  // Sent some seconds after markPaid, so the record read next is settled. A session that ends
  // unpaid would leave this waiting.
  await listener.hear('AllSessionReceiptsAreIssued');
  return (await anna.sessions().getSessionBySessionId({ session_id: id })).session;
};

// The last two columns are the isPaid flags expected in the plan's history and the purposes of the
// paid bookings. Where the plan gathers the session, it is listed and nothing is booked, until the
// amount due passes the threshold: with 5 it is billed at once and the entry turns paid. Where the
// plan doesn't gather it, the history is empty and the session is booked by itself.
test.each([
  ['in public', 'Home and Away', 150, [false], []],
  ['at home', 'Company Car', 150, [false], []],
  ['in public', 'Home and Away', 5, [true], ['subscription']],
  ['in public', 'Company Car', 150, [], ['session']],
  ['at home', 'Basic', 150, [], ['session']],
])('a session %s with %s and a threshold of %i', async (where, name, usageThreshold, arePaid, purposes) => {
  const offered = plans('DE', 1).map((plan) => ({ ...plan, usageThreshold }));
  await control.changeOperator('DE', { plans: offered });
  const plan = offered.find((each) => each.name === name)?.id ?? 0;
  await anna.subscriptions().createSubscriptionActivate({ payload: { plan, paymentMethod: 201 } });

  const { totalAmount, paymentStatus } = await charge(where);

  expect(paymentStatus).toBe('paid');
  const listed = await anna.subscriptions().getSubscriptionSessionHistory({});
  // toMatchObject compares the length of arrays too, so an empty list demands an empty history.
  expect(listed).toMatchObject(arePaid.map((isPaid) => ({ isPaid, totalAmount })));
  const paid = (await control.books()).filter(({ outcome }) => outcome === 'paid');
  expect(paid.map(({ purpose }) => purpose)).toEqual(purposes);
});

test('a plan is paid in its own currency, wherever its driver is', async () => {
  await control.changeUser('anna@charge.demo', { subscription: { fees: { totalAmount: { due: 34.9 } } } });
  // Only the country changes; the demand still has to carry the currency of the plan, which
  // askForDue reads from subscription.plan.
  anna.setOperatorCountry('GB');
  const payload = { paymentMethodId: 202 };
  const { pendingTransaction } = await anna.subscriptions().createSubscriptionPay({ payload });
  expect(pendingTransaction).toMatchObject({ totalAmount: 34.9, currencyId: 1 });
});

test('a plan with a fee for each charger at home bills those that its driver owns', async () => {
  await anna.subscriptions().createSubscriptionActivate({ payload: { plan: 13, paymentMethod: 201 } });
  // Cancelling makes settleBeforeLeaving take what is due. The single booking of 4.9 + 2 * 2.5 =
  // 9.9 also shows that activating took nothing.
  await anna.subscriptions().updateSubscriptionCancel({});
  expect(await control.books()).toMatchObject([{ purpose: 'subscription', amount: 4.9 + 2 * 2.5, outcome: 'paid' }]);
});

test('a balance that is too low for a plan is named, not a card', async () => {
  // Without a processor payerOr answers 'balance', so the refusal has to speak of the balance of
  // 5.
  await control.changeOperator('DE', { payments: { paymentProcessor: null } });
  await control.changeUser('anna@charge.demo', { profile: { balances: [{ amount: 5, currencyId: 1 }] } });
  const activation = anna.subscriptions().createSubscriptionActivate({ payload: { plan: 11 } });
  await expect(activation).rejects.toMatchObject({ response: { data: { message: 'Your balance is too low.' } } });
});

test('a cancelled plan runs until the date that it is paid to, and is taken up again for nothing', async () => {
  // The settings come as an array when there is no subscription to show.
  const held = async () => {
    const settings = await anna.subscriptions().getSettingSubscriptions({});
    return Array.isArray(settings) ? undefined : settings.userSubscription;
  };
  const before = await held();
  await anna.subscriptions().updateSubscriptionCancel({});
  expect((await held())?.status).toBe('cancelled');
  const allowance = anna.subscriptions().getCanUseChargingAllowanceByEvseId({ evse_id: PUBLIC_EVSE });
  expect(await allowance).toEqual({ can_use: true });
  const payload = { plan: before?.plan.id ?? 0, paymentMethod: 201 };
  await anna.subscriptions().createSubscriptionActivate({ payload });
  // The same endDate shows that the old period goes on and no new one was begun.
  expect(await held()).toMatchObject({ status: 'active', endDate: before?.endDate });
  expect(await control.books()).toEqual([]);
});
