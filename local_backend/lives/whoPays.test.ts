import type { ChargingSession, SDK, StartSessionPayload } from '@/backend_client';
import { createControlClient, type ControlClient } from '../controlClient';
import { createLocalBackend, type LocalBackend } from '../createLocalBackend';
import { convert } from '../rules/convert';
import { card } from '../seeds/drivers';
import { driveAs } from '../testing/driveAs';

const EVSE = 20_001;
const DECLINED = card(1, 'Maestro 0341', 'maestro');

let backend: LocalBackend;
let control: ControlClient;

beforeAll(async () => {
  backend = await createLocalBackend({ control: true, quiet: true, speed: 600 });
  control = createControlClient(backend.url);
});
afterAll(() => backend.close());
beforeEach(() => control.reset());

const sessionWhere = async (driver: SDK, id: string, holds: (session: ChargingSession) => boolean) => {
  for (;;) {
    const { session } = await driver.sessions().getSessionBySessionId({ session_id: id });
    if (holds(session)) return session;
    await new Promise((resolve) => setTimeout(resolve, 20));
  }
};

const start = async (driver: SDK, payment: Partial<StartSessionPayload>): Promise<string> =>
  (await driver.sessions().createSessionStart({ payload: { evseId: EVSE, ...payment } })).session.id;

const charge = async (driver: SDK, payment: Partial<StartSessionPayload>): Promise<ChargingSession> => {
  const id = await start(driver, payment);
  await sessionWhere(driver, id, ({ totalAmount }) => totalAmount > 1);
  await driver.sessions().createSessionEnd({ session_id: id });
  return sessionWhere(driver, id, ({ status, idleFeeEligible }) => status === 'finished' && !idleFeeEligible);
};

const holding = (amount: number, autoTopUpPackageId: number | null = null) =>
  control.changeUser('anna@charge.demo', {
    profile: { balances: [{ amount, currencyId: 1 }] },
    subscription: null,
    autoTopUpPackageId,
  });

test('a card is charged for what exceeds the balance', async () => {
  await holding(0.4);
  const { totalAmount } = await charge(await driveAs(backend.url, 'anna'), { paymentMethodId: 201 });
  const rest = expect.closeTo(totalAmount - 0.4, 2);
  expect(await control.books()).toMatchObject([
    { method: 'balance', amount: 0.4, outcome: 'paid' },
    { method: 'Visa 4242', amount: rest, outcome: 'paid' },
  ]);
});

test('a company that has invited the driver pays when it is named, whatever their plan and balance', async () => {
  const otto = await driveAs(backend.url, 'otto');
  await control.changeUser('otto@charge.demo', { profile: { balances: [{ amount: 50, currencyId: 1 }] } });
  const { partnerName } = await otto.partners().createProfileAcceptInvite({ payload: { code: '1-A7F3' } });
  const methods = await otto.payment().getProfilePaymentMethods({});
  expect(methods.map(({ name }) => name)).toEqual(['Visa 4242', partnerName, 'Home and Away']);
  await charge(otto, { paymentMethodId: methods[1]?.id });
  expect(await control.books()).toMatchObject([{ method: partnerName, outcome: 'paid' }]);
  await expect(
    otto.topUps().createTopUpPurchase({
      top_up_id: 1,
      payload: { paymentMethodId: methods[1]?.id ?? 0, enableAutoTopUp: false },
    }),
  ).rejects.toThrow();
});

test('an automatic top-up comes in while the car charges, and the session goes on', async () => {
  await holding(2, 1);
  const anna = await driveAs(backend.url, 'anna');
  const session = await sessionWhere(anna, await start(anna, {}), ({ totalAmount }) => totalAmount > 4);
  expect(session.status).toBe('active');
  expect(await control.books()).toMatchObject([{ purpose: 'automatic top-up', method: 'Visa 4242', outcome: 'paid' }]);
});

test('what the balance owes is paid by the next top-up, in the wallet’s own currency', async () => {
  await holding(0.2);
  const anna = await driveAs(backend.url, 'anna');
  const id = await start(anna, {});
  const isOwed = ({ paymentStatus }: ChargingSession) => paymentStatus === 'partially_paid';
  const { amountDue } = await sessionWhere(anna, id, isOwed);
  anna.setOperatorCountry('GB');
  const payload = { paymentMethodId: 201, enableAutoTopUp: false };
  await anna.topUps().createTopUpPurchase({ top_up_id: 11, payload });
  expect(await sessionWhere(anna, id, () => true)).toMatchObject({ paymentStatus: 'paid', amountDue: 0 });
  const [balance] = (await anna.profile().getProfile({})).balances ?? [];
  expect(balance).toEqual({ amount: expect.closeTo(11.5 - Number(amountDue), 2), currencyId: 1 });
});

test('where the balance alone may pay, a session isn’t moved to a card either', async () => {
  await control.changeOperator('DE', { payments: { strategy: 'minimum_balance', doNotAllowPaymentMethod: true } });
  const anna = await driveAs(backend.url, 'anna');
  const session_id = await start(anna, {});
  expect(await anna.sessions().getSessionBySessionIdApplicablePaymentMethods({ session_id })).toEqual([]);
  await expect(anna.sessions().updateSession({ session_id, payload: { paymentMethodId: 201 } })).rejects.toThrow();
});

test('a wallet whose sheet was closed owes nothing for a session that never began, and nothing is held', async () => {
  const gwen = await driveAs(backend.url, 'gwen');
  const id = await start(gwen, { paymentMethodId: 'wallet', walletType: 'googlepay' });
  await gwen.sessions().createSessionEnd({ session_id: id });
  const isPaid = ({ paymentStatus }: ChargingSession) => paymentStatus === 'paid';
  expect(await sessionWhere(gwen, id, isPaid)).toMatchObject({ totalAmount: 0, scaPendingTransaction: null });
  expect(await control.books()).toMatchObject([{ method: 'wallet', outcome: 'declined' }]);
});

test('the summary names the phone’s wallet that has paid', async () => {
  await control.changeUser('gwen@charge.demo', { profile: { balances: [] } });
  const gwen = await driveAs(backend.url, 'gwen');
  const payload = { evseId: 50_001, paymentMethodId: 'wallet', walletType: 'applepay' } as const;
  const { id, scaPendingTransaction } = (await gwen.sessions().createSessionStart({ payload })).session;
  await fetch(`${backend.url}/bank/payments/${scaPendingTransaction?.id}/confirmed`);
  await sessionWhere(gwen, id, ({ totalAmount }) => totalAmount > 1);
  await gwen.sessions().createSessionEnd({ session_id: id });
  const { paymentDetails } = await sessionWhere(gwen, id, ({ paymentStatus }) => paymentStatus === 'paid');
  expect(paymentDetails?.walletType).toBe('applepay');
});

test.each([
  ['the bank agrees, but no cable comes', true, 'released'],
  ['the bank agrees after the session has failed', false, 'declined'],
])('nothing stays held when %s', async (_, isInTime, outcome) => {
  await control.setPlugIn(false);
  const anna = await driveAs(backend.url, 'anna');
  const payload = { evseId: EVSE, paymentMethodId: 202 };
  const { id, scaPendingTransaction } = (await anna.sessions().createSessionStart({ payload })).session;
  const agree = () => fetch(scaPendingTransaction?.scaMeta?.successUrl ?? '');
  if (isInTime) await agree();
  await sessionWhere(anna, id, ({ status }) => status === 'failed');
  if (!isInTime) await agree();
  expect(await control.books()).toMatchObject([{ method: 'Mastercard 3155', outcome }]);
});

test.each([
  ['from the start', true],
  ['from its middle on', false],
])('a session that a company pays %s leaves the driver their free energy', async (_, isFromStart) => {
  const anna = await driveAs(backend.url, 'anna');
  const held = async () => {
    const settings = await anna.subscriptions().getSettingSubscriptions({});
    return Array.isArray(settings) ? undefined : settings.userSubscription?.allowancesUsage?.ac;
  };
  const before = await held();
  await anna.partners().createProfileAcceptInvite({ payload: { code: '1-A7F3' } });
  const methods = await anna.payment().getProfilePaymentMethods({});
  const paymentMethodId = methods.find(({ methodType }) => methodType === 'corporate')?.id ?? 0;
  const session_id = await start(anna, { paymentMethodId: isFromStart ? paymentMethodId : 201 });
  await sessionWhere(anna, session_id, ({ energy }) => energy > 1000);
  if (!isFromStart) await anna.sessions().updateSession({ session_id, payload: { paymentMethodId } });
  await anna.sessions().createSessionEnd({ session_id });
  const { energy, totalAmount } = await sessionWhere(anna, session_id, ({ paymentStatus }) => paymentStatus === 'paid');
  expect(totalAmount).toBeGreaterThan((energy / 1000) * 0.64);
  expect(await held()).toBeCloseTo(Number(before));
});

test.each([
  ['the plan was left', 'subscription', { subscription: null }],
  ['the company withdrew its method', 'corporate', { paymentMethods: [] }],
])('when %s while the car charged, its driver is asked, and their bank decides', async (_, type, changes) => {
  const otto = await driveAs(backend.url, 'otto');
  await otto.partners().createProfileAcceptInvite({ payload: { code: '1-A7F3' } });
  await control.changeUser('otto@charge.demo', { profile: { balances: [{ amount: 50, currencyId: 1 }] } });
  const methods = await otto.payment().getProfilePaymentMethods({});
  const id = await start(otto, { paymentMethodId: methods.find(({ methodType }) => methodType === type)?.id });
  await sessionWhere(otto, id, ({ totalAmount }) => totalAmount > 1);
  await control.changeUser('otto@charge.demo', changes);
  await otto.sessions().createSessionEnd({ session_id: id });
  const { failureReason } = await sessionWhere(otto, id, ({ paymentStatus }) => paymentStatus === 'failed');
  expect(failureReason).toMatch('choose another');
  expect(await control.books()).toEqual([]);

  await control.changeUser('otto@charge.demo', { paymentMethods: [DECLINED] });
  await otto.sessions().createSessionPay({ session_id: id, payload: { paymentMethodId: DECLINED.id } });
  expect(await control.books()).toMatchObject([{ method: DECLINED.name, outcome: 'declined' }]);
});

test('a card that takes a session over isn’t paid for by what another one’s bank has agreed to', async () => {
  await control.changeUser('anna@charge.demo', {
    paymentMethods: [card(2, 'Mastercard 3155', 'mastercard'), DECLINED],
  });
  await holding(0);
  const anna = await driveAs(backend.url, 'anna');
  const payload = { evseId: EVSE, paymentMethodId: 2 };
  const { id: session_id, scaPendingTransaction } = (await anna.sessions().createSessionStart({ payload })).session;
  await anna.sessions().updateSession({ session_id, payload: { paymentMethodId: DECLINED.id } });
  await fetch(scaPendingTransaction?.scaMeta?.successUrl ?? '');
  await sessionWhere(anna, session_id, ({ totalAmount }) => totalAmount > 1);
  await anna.sessions().createSessionEnd({ session_id });
  await sessionWhere(anna, session_id, ({ paymentStatus }) => paymentStatus === 'failed');
  expect((await control.books()).map(({ outcome }) => outcome)).toEqual(['declined', 'declined']);
});

test('a plan that is chosen once a card was declined bills what the balance has left to pay', async () => {
  const otto = await driveAs(backend.url, 'otto');
  const plan = (await otto.payment().getProfilePaymentMethods({})).at(-1);
  const changes = { paymentMethods: [DECLINED], profile: { balances: [{ amount: 0.4, currencyId: 1 }] } };
  await control.changeUser('otto@charge.demo', changes);
  await control.changeTariff(2, { preAuthorizeAmount: 0 });
  const { id: session_id, amountDue } = await charge(otto, { paymentMethodId: DECLINED.id });
  await otto.sessions().createSessionPay({ session_id, payload: { paymentMethodId: Number(plan?.id) } });
  const [billed] = await otto.subscriptions().getSubscriptionSessionHistory({});
  expect(billed).toMatchObject({ sessionId: Number(session_id), totalAmount: amountDue });
  expect((await control.books()).map(({ outcome }) => outcome)).toEqual(['paid', 'declined']);
});

test('a wallet in another currency pays all that it holds, and no cent more', async () => {
  await holding(0.19);
  const anna = await driveAs(backend.url, 'anna');
  await charge(anna, { evseId: 50_001, paymentMethodId: 201 });
  expect((await anna.profile().getProfile({})).balances).toEqual([{ amount: 0, currencyId: 1 }]);
});

test('a charge abroad goes on the plan’s bill in the plan’s currency', async () => {
  const otto = await driveAs(backend.url, 'otto');
  const plan = (await otto.payment().getProfilePaymentMethods({})).at(-1);
  const { totalAmount, currencyId } = await charge(otto, { evseId: 50_001, paymentMethodId: plan?.id });
  const [billed] = await otto.subscriptions().getSubscriptionSessionHistory({});
  expect(billed).toMatchObject({ currencyId: 1, totalAmount: convert(totalAmount, currencyId, 1) });
  expect(currencyId).toBe(2);
});

test('where only the balance may pay, guests are told at the charger, not after entering a card', async () => {
  await control.changeOperator('DE', { payments: { strategy: 'minimum_balance', doNotAllowPaymentMethod: true } });
  const guest = await driveAs(backend.url, 'ben');
  const { tariffs } = await guest.locations().createLocations({ payload: { locations: { 1001: '' } } });
  expect(tariffs.map(({ isAdHoc }) => isAdHoc)).not.toContain(true);
  guest.setDeviceId('phone');
  await guest.acquireAdHocToken('DE');
  await expect(start(guest, {})).rejects.toMatchObject({ response: { status: 408 } });
});

test('the country that a request names decides how its money is taken', async () => {
  const gwen = await driveAs(backend.url, 'gwen');
  const begin = () => gwen.payment().replaceProfilePaymentMethods({});
  expect(await begin()).toMatchObject({ client_secret: expect.any(String) });
  gwen.setOperatorCountry('DE');
  expect(await begin()).toMatchObject({ redirectUrl: expect.any(String) });
});
