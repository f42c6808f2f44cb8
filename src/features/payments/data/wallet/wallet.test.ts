import { Storage } from '@/app/storage/Storage';
import { TermsEndpoints } from '@/features/auth/data/terms/TermsEndpoints';
import { ProfileEndpoints } from '@/features/profile/data/ProfileEndpoints';

import { DEMO_EMAILS } from '../../../../../local_backend/seeds/drivers';
import { openApp, type TestApp } from '../../../../../test/openApp';
import { PaymentProcessorService } from '../processor/PaymentProcessorService';
import { selectPurchase } from '../paymentSlice';
import { buyPackage } from './buyPackage';
import { HistoryEndpoints } from './HistoryEndpoints';
import { TopUpEndpoints } from './TopUpEndpoints';
import { updateUserBalance } from './updateUserBalance';
import { VouchersEndpoints } from './VouchersEndpoints';

const { getBalanceHistory } = HistoryEndpoints.endpoints;
const { createTopUpPurchase, getTopUpPackages, getTopUpScaTransaction } = TopUpEndpoints.endpoints;
const { getProfile } = ProfileEndpoints.endpoints;
const { getTerms } = TermsEndpoints.endpoints;
const { getProfileVouchers, redeemVoucher } = VouchersEndpoints.endpoints;

const [VISA, MASTERCARD] = [201, 202];
const TOP_UP_TERMS = 51;
const HERE = { isHere: () => true };

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
beforeEach(async () => {
  Storage.clearAllKeys();
  await app.control.reset();
  await app.holdToken();
});
afterAll(() => app.close());

const readBalance = async () => {
  const { data } = await app.store.dispatch(getProfile.initiate(undefined, { forceRefetch: true, subscribe: false }));
  return data?.balances?.[0]?.amount ?? 0;
};

test('a credit that arrives while the user has scrolled down takes its place on top', async () => {
  const { dispatch } = app.store;
  const history = () => getBalanceHistory.select()(app.store.getState());
  await dispatch(getBalanceHistory.initiate());
  await dispatch(getBalanceHistory.initiate(2));
  const before = history().data?.data ?? [];

  await dispatch(redeemVoucher.initiate({ voucher: 'WELCOME-10' }));
  dispatch(updateUserBalance({ balance: 50, currency: { id: 1 } }));
  await Promise.all(dispatch(HistoryEndpoints.util.getRunningQueriesThunk()));

  const after = history().data?.data ?? [];
  expect(after[0]).toMatchObject({ note: 'Voucher WELCOME-10' });
  expect(after.slice(1)).toEqual(before.slice(0, 19));
});

test('vouchers that were being read while another was redeemed are read again', async () => {
  const { dispatch } = app.store;
  const { data: body } = await dispatch(getProfileVouchers.initiate());
  const held = await app.control.hold({ verb: 'GET', path: '/app/profile/vouchers', status: 200, body });
  const read = dispatch(getProfileVouchers.initiate(undefined, { forceRefetch: true }));
  await held.reached();
  await dispatch(redeemVoucher.initiate({ voucher: 'WELCOME-10' }));
  await app.control.changeUser(DEMO_EMAILS[0], { vouchers: [] });
  await held.letGo();
  await read;
  await Promise.all(dispatch(VouchersEndpoints.util.getRunningQueriesThunk()));
  expect(getProfileVouchers.select()(app.store.getState()).data).toEqual({ timeLimited: [] });
});

test('a bought package counts at once, with its terms answered', async () => {
  const { dispatch } = app.store;
  const before = await readBalance();
  await dispatch(getTerms.initiate(undefined, { forceRefetch: true }));
  const payload = { paymentMethodId: VISA, enableAutoTopUp: false, terms: { [TOP_UP_TERMS]: true } };
  expect((await dispatch(createTopUpPurchase.initiate({ topUpId: 1, payload }))).data).toEqual({ topUpId: 1 });
  expect(await readBalance()).toBe(before + 10);
  const terms = getTerms.select()(app.store.getState()).data ?? [];
  expect(terms.filter(({ consent_required }) => !consent_required)).toContainEqual(
    expect.objectContaining({ version_id: TOP_UP_TERMS }),
  );
});

test.each([
  ['a card whose bank asks', { paymentMethodId: MASTERCARD }, { transactionId: expect.any(Number) }],
  [
    'the phone’s wallet',
    { paymentMethodId: 'wallet', walletType: 'googlepay' },
    { clientSecret: expect.any(String), currency: 'EUR', amount: 10 },
  ],
] as const)('a purchase by %s fails with what has to be confirmed', async (_, method, expected) => {
  const payload = { ...method, enableAutoTopUp: false };
  const { error } = await app.store.dispatch(createTopUpPurchase.initiate({ topUpId: 1, payload }));
  expect(error).toMatchObject({ response: { status: 428, data: expected } });
});

test('a purchase that was confirmed in the bank’s app while this one was closed isn’t made again, unless its end is known', async () => {
  const buy = () =>
    app.store.dispatch(buyPackage({ id: 1, price: 10 }, { paymentMethodId: MASTERCARD, enableAutoTopUp: false }, HERE));
  const confirm = async () => {
    const id = Number(selectPurchase(app.store.getState())?.transactionId);
    await fetch(`${app.url}/bank/payments/${id}/confirmed`);
    return id;
  };
  expect(await buy()).toBe('offered');
  await confirm();
  expect(await buy()).toBe('bought');
  expect(await app.control.books()).toHaveLength(1);

  expect(await buy()).toBe('offered');
  await app.store.dispatch(getTopUpScaTransaction.initiate(await confirm(), { forceRefetch: true }));
  expect(await buy()).toBe('offered');
});

test('a package that was refused because it is gone is no longer offered', async () => {
  const { dispatch } = app.store;
  const offer = dispatch(getTopUpPackages.initiate(undefined, { forceRefetch: true }));
  expect((await offer).data).toContainEqual(expect.objectContaining({ id: 1 }));
  await app.control.changeOperator('DE', { topUpPackages: [] });
  const payload = { paymentMethodId: VISA, enableAutoTopUp: false };
  expect(await dispatch(buyPackage({ id: 1, price: 10 }, payload, HERE))).toBe('failed');
  await Promise.all(dispatch(TopUpEndpoints.util.getRunningQueriesThunk()));
  expect(getTopUpPackages.select()(app.store.getState()).data).toEqual([]);
  offer.unsubscribe();
});

test('after a purchase without an answer the new balance is shown', async () => {
  const { dispatch } = app.store;
  const profile = dispatch(getProfile.initiate(undefined, { forceRefetch: true }));
  const before = (await profile).data?.balances?.[0]?.amount ?? 0;
  const offer = dispatch(getTopUpPackages.initiate(undefined, { forceRefetch: true }));
  await offer;
  await app.control.intervene({ verb: 'POST', path: '/app/top-up/{id}/purchase', loseAnswer: true });
  const payload = { paymentMethodId: VISA, enableAutoTopUp: false };
  expect(await dispatch(buyPackage({ id: 1, price: 10 }, payload, HERE))).toBe('bought');
  await Promise.all(dispatch(ProfileEndpoints.util.getRunningQueriesThunk()));
  expect(getProfile.select()(app.store.getState()).data?.balances?.[0]?.amount).toBe(before + 10);
  profile.unsubscribe();
  offer.unsubscribe();
});

test('a browser pays by debit at the bank of a developer’s machine', async () => {
  const before = await readBalance();
  const payload = { paymentMethodId: 'bank_transfer', bankTransferType: 'sepa', enableAutoTopUp: false } as const;
  const { data } = await app.store.dispatch(createTopUpPurchase.initiate({ topUpId: 1, payload }));
  const account = { iban: 'DE89370400440532013000', billingDetails: { name: 'Anna', email: 'anna@charge.demo' } };
  const secret = { stripeClientSecret: data?.paymentReference ?? '' };
  expect(await PaymentProcessorService.completeNonTokenSepaPayment(secret, account)).toEqual({});
  expect(await readBalance()).toBe(before + 10);
});

test('a voucher that nobody knows is refused with words', async () => {
  const { error } = await app.store.dispatch(redeemVoucher.initiate({ voucher: 'NOPE' }));
  expect(error).toMatchObject({ response: { status: 422, data: { message: expect.any(String) } } });
});
