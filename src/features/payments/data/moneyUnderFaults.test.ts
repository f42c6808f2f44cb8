import { api } from '@/app/cache/api';
import { askingPace } from '@/app/cache/lost_answers/askingPace';
import { Storage } from '@/app/storage/Storage';
import type { PaymentMethodIntent } from '@/backend_client';
import { AuthenticationService } from '@/features/auth/data/state/AuthenticationService';
import { ProfileEndpoints } from '@/features/profile/data/ProfileEndpoints';

import { enterCard } from '../../../../local_backend/testing/enterCard';
import { eventually } from '../../../../test/eventually';
import { openApp, type TestApp } from '../../../../test/openApp';
import { tryFaults } from '../../../../test/tryFaults';
import { PaymentsEndpoints } from './methods/PaymentsEndpoints';
import { buyPackage } from './wallet/buyPackage';
import { TopUpEndpoints } from './wallet/TopUpEndpoints';
import { VouchersEndpoints } from './wallet/VouchersEndpoints';

const { getPaymentMethods, addNewPaymentMethod, deletePaymentMethod, setDefaultPaymentMethod } =
  PaymentsEndpoints.endpoints;
const { getTopUpPackages, getTopUpStatus, createAutoTopUp, disableAutoTopUp } = TopUpEndpoints.endpoints;
const [VISA, MASTERCARD, PAULAS_CARD] = [201, 202, 281];
const PACKAGE = 1;
const HERE = { isHere: () => true };
const PURCHASE = { verb: 'POST', path: '/app/top-up/{id}/purchase' } as const;
const CHANGE = { verb: 'PATCH', path: '/app/profile/payment_methods/{id}' } as const;

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
beforeEach(async () => {
  const { dispatch } = app.store;
  dispatch(AuthenticationService.resetAppState());
  // Also clears what is kept for users who come back.
  Storage.clearAllKeys();
  await app.control.reset();
  await app.holdToken();
  await Promise.all([
    dispatch(ProfileEndpoints.endpoints.getProfile.initiate()),
    dispatch(getPaymentMethods.initiate()),
    dispatch(getTopUpPackages.initiate()),
    dispatch(getTopUpStatus.initiate()),
  ]);
});
afterEach(() => Promise.all(app.store.dispatch(api.util.getRunningQueriesThunk())));
afterAll(() => app.close());

const shownMethods = () => getPaymentMethods.select()(app.store.getState()).data ?? [];
const shownDefault = () => shownMethods().find((method) => method.default)?.id;
const isAutoTopUpShown = () => getTopUpStatus.select()(app.store.getState()).data?.autoTopUpPackage?.id === PACKAGE;
const heldMethods = () => app.sdk.payment().getProfilePaymentMethods({});
const heldDefault = async () => (await heldMethods()).find((method) => method.default)?.id;
const timesPaid = async () => (await app.control.books()).filter(({ outcome }) => outcome === 'paid').length;
const beginLater = async () => {
  await app.store.dispatch(createAutoTopUp.initiate(PACKAGE));
};
const buy = (paymentMethodId: number, enableAutoTopUp = false) =>
  app.store.dispatch(
    buyPackage({ id: PACKAGE, price: 10 }, { paymentMethodId, enableAutoTopUp }, { ...HERE, beginLater }),
  );

/** The result of the press and the screen must agree, or the case fails. */
const agreed = (results: { error?: unknown }[], isShown: boolean): boolean => {
  expect(results.some(({ error }) => !error)).toBe(isShown);
  return isShown;
};

tryFaults('topping up', () => app, {
  request: PURCHASE,
  refusals: [422, 502],
  press: () => buy(VISA),
  isSaidDone: (stages) => stages.includes('bought'),
  timesDone: timesPaid,
});

tryFaults('switching the automatic top-up on with a purchase', () => app, {
  request: PURCHASE,
  press: () => buy(VISA, true),
  isSaidDone: isAutoTopUpShown,
  timesDone: timesPaid,
});

tryFaults('switching the automatic top-up on for later', () => app, {
  request: { verb: 'POST', path: '/app/top-up/{id}/auto-top-up' },
  press: () => app.store.dispatch(createAutoTopUp.initiate(PACKAGE)),
  isSaidDone: (results) => agreed(results, isAutoTopUpShown()),
  timesDone: async () => ((await app.sdk.topUps().getTopUpStatus({})).autoTopUpPackage ? 1 : 0),
});

const REDEEMING = { verb: 'POST', path: '/app/profile/redeem_voucher' } as const;
const redeem = (voucher: string) => app.store.dispatch(VouchersEndpoints.endpoints.redeemVoucher.initiate({ voucher }));

tryFaults('redeeming a voucher', () => app, {
  request: REDEEMING,
  refusals: [422, 502],
  press: () => redeem('WELCOME-10'),
  isSaidDone: (results) => results.some(({ error }) => !error),
  timesDone: async () =>
    (await app.sdk.payment().getProfileBalanceHistory({ page: 1, perPage: 1 })).data[0]?.note === 'Voucher WELCOME-10'
      ? 1
      : 0,
});

test('a voucher that got no answer is sent again, though another one has brought money since', async () => {
  await app.control.intervene({ ...REDEEMING, loseAnswer: true, status: 500 });
  expect((await redeem('SUMMER-25')).error).toBeDefined();
  await redeem('WELCOME-10');
  await redeem('SUMMER-25');
  const { data } = await app.sdk.payment().getProfileBalanceHistory({ page: 1, perPage: 2 });
  expect(data.map(({ note }) => note)).toEqual(['Voucher SUMMER-25', 'Voucher WELCOME-10']);
});

let options: PaymentMethodIntent;
tryFaults('adding a card', () => app, {
  request: { verb: 'POST', path: '/app/profile/payment_methods' },
  prepare: async () => {
    options = await app.sdk.payment().replaceProfilePaymentMethods({});
    await enterCard(app.url, options);
  },
  press: () => app.store.dispatch(addNewPaymentMethod.initiate({ options })),
  isSaidDone: (results) => agreed(results, shownMethods().length === 4),
  timesDone: async () => (await heldMethods()).length,
});

test('a card is added also if the browser has sent it twice, and the second request is refused', async () => {
  const entered = await app.sdk.payment().replaceProfilePaymentMethods({});
  await enterCard(app.url, entered);
  const second = await app.control.hold({ verb: 'POST', path: '/app/profile/payment_methods', status: 422 });
  const adding = app.store.dispatch(addNewPaymentMethod.initiate({ options: entered }));
  await second.reached();
  await app.sdk.payment().createProfilePaymentMethods({ payload: entered });
  await second.letGo();
  expect((await adding).error).toBeUndefined();
});

tryFaults('deleting a card', () => app, {
  request: { ...CHANGE, verb: 'DELETE' },
  press: () => app.store.dispatch(deletePaymentMethod.initiate(MASTERCARD)),
  isSaidDone: (results) => agreed(results, shownMethods().length === 2),
  timesDone: async () => 3 - (await heldMethods()).length,
});

test('deleting a card succeeds if an earlier request, whose answer was lost, has done so', async () => {
  await app.sdk.payment().deleteProfilePaymentMethod({ id: MASTERCARD });
  expect((await app.store.dispatch(deletePaymentMethod.initiate(MASTERCARD))).error).toBeUndefined();
  expect(shownMethods()).toHaveLength(2);
});

tryFaults('changing the default', () => app, {
  request: CHANGE,
  press: () => app.store.dispatch(setDefaultPaymentMethod.initiate(MASTERCARD)),
  isSaidDone: (results) => agreed(results, shownDefault() === MASTERCARD),
  timesDone: async () => ((await heldDefault()) === MASTERCARD ? 1 : 0),
});

test('the old default doesn’t come back with a list that was read before the change', async () => {
  const body = { data: await heldMethods() };
  const reading = await app.control.hold({ verb: 'GET', path: '/app/profile/payment_methods', status: 200, body });
  void app.store.dispatch(getPaymentMethods.initiate(undefined, { forceRefetch: true }));
  await reading.reached();
  await app.store.dispatch(setDefaultPaymentMethod.initiate(MASTERCARD));
  await reading.letGo();
  await Promise.all(app.store.dispatch(api.util.getRunningQueriesThunk()));
  await eventually(() => expect(shownDefault()).toBe(MASTERCARD));
});

test('of two quick changes of the default the later holds, however slow the first', async () => {
  const first = await app.control.hold(CHANGE);
  const changes = Promise.all([MASTERCARD, VISA].map((id) => app.store.dispatch(setDefaultPaymentMethod.initiate(id))));
  await first.reached();
  // Gives the second change time to overtake the first, if it could.
  await heldDefault();
  await first.letGo();
  await changes;
  expect([shownDefault(), await heldDefault()]).toEqual([VISA, VISA]);
});

test('the automatic top-up stays on when it was switched off just before, however slow that is', async () => {
  const off = await app.control.hold({ verb: 'DELETE', path: '/app/top-up/auto-top-up' });
  const { dispatch } = app.store;
  const changes = Promise.all([dispatch(disableAutoTopUp.initiate()), dispatch(createAutoTopUp.initiate(PACKAGE))]);
  await off.reached();
  await app.sdk.topUps().getTopUpStatus({});
  await off.letGo();
  await changes;
  expect((await app.sdk.topUps().getTopUpStatus({})).autoTopUpPackage?.id).toBe(PACKAGE);
});

test('a card whose page was closed half-way is not saved', async () => {
  const unfinished = await app.sdk.payment().replaceProfilePaymentMethods({});
  expect((await app.store.dispatch(addNewPaymentMethod.initiate({ options: unfinished }))).error).toBeDefined();
  expect(await heldMethods()).toHaveLength(3);
});

test('a top-up that waits for the bank is not called bought, with an answer or without', async () => {
  expect(await buy(MASTERCARD)).toBe('offered');
  await app.control.intervene({ ...PURCHASE, loseAnswer: true });
  expect(await buy(MASTERCARD)).toBe('unknown');
  expect(await timesPaid()).toBe(0);
});

describe('a top-up without an answer', () => {
  const HISTORY = { verb: 'GET', path: '/app/profile/balance_history' } as const;
  const behindTheAppsBack = {
    voucher: () => app.sdk.payment().createProfileRedeemVoucher({ payload: { voucher: 'WELCOME-10' } }),
    purchase: () =>
      app.sdk
        .topUps()
        .createTopUpPurchase({ top_up_id: PACKAGE, payload: { paymentMethodId: VISA, enableAutoTopUp: false } }),
  };

  test.each(['voucher', 'purchase'] as const)('is not mistaken for a %s that the app has missed', async (missed) => {
    await behindTheAppsBack[missed]();
    await app.control.intervene({ ...PURCHASE, status: 502 });
    expect(await buy(VISA)).toBe('unknown');
  });

  test('is found although the balance has fallen', async () => {
    await app.control.changeUser('anna@charge.demo', { profile: { balances: [{ amount: 1, currencyId: 1 }] } });
    await app.control.intervene({ ...PURCHASE, loseAnswer: true });
    expect(await buy(VISA)).toBe('bought');
  });

  test('is found although the wallet holds another currency than the package is sold in', async () => {
    await app.control.changeUser('anna@charge.demo', { profile: { balances: [{ amount: 5, currencyId: 2 }] } });
    await app.control.intervene({ ...PURCHASE, loseAnswer: true });
    expect(await buy(VISA)).toBe('bought');
  });

  test('is looked for until the backend is back, and no other begins meanwhile', async () => {
    await app.control.intervene(HISTORY);
    await app.control.intervene({ ...PURCHASE, loseAnswer: true });
    await app.control.intervene({ ...HISTORY, status: 503 });
    const first = buy(VISA);
    expect(await buy(VISA)).toBeUndefined();
    expect([await first, await timesPaid()]).toEqual(['bought', 1]);
    expect(await app.control.waitingInterventions()).toEqual([]);
  }, 30_000);

  test('of a user who has left is nothing to the next one', async () => {
    await app.control.intervene({ ...PURCHASE, status: 504 });
    await buy(VISA);
    await behindTheAppsBack.purchase();
    app.store.dispatch(AuthenticationService.resetAppState());
    await app.holdToken('paula@charge.demo');
    await app.store.dispatch(ProfileEndpoints.endpoints.getProfile.initiate());
    expect(await buy(PAULAS_CARD)).toBe('bought');
    const topUps = (await app.control.books()).filter(({ purpose }) => purpose === 'top-up');
    expect(topUps.map(({ outcome }) => outcome)).toEqual(['paid', 'paid']);
  });

  test('is not mistaken for a voucher that came since', async () => {
    await app.control.intervene({ ...PURCHASE, status: 504 });
    await buy(VISA);
    await behindTheAppsBack.voucher();
    expect([await buy(VISA), await timesPaid()]).toEqual(['bought', 1]);
  });

  test.each([
    ['that has come through', true],
    ['that has never arrived', false],
  ])('%s is paid once, also when a voucher of the same sum is redeemed before the next try', async (_, isLate) => {
    await app.control.intervene({ ...PURCHASE, status: 504 });
    await buy(VISA);
    if (isLate) await behindTheAppsBack.purchase();
    await redeem('WELCOME-10');
    expect([await buy(VISA), await timesPaid()]).toEqual(['bought', 1]);
  });

  test('is waited for when the app was closed meanwhile', async () => {
    const patience = jest.replaceProperty(askingPace, 'lateMs', 10_000);
    const first = await app.control.hold(PURCHASE);
    void buy(VISA);
    await first.reached();
    const { dispatch } = app.restart();
    await app.control.intervene({ ...HISTORY, status: 503, times: 2 });
    const again = dispatch(
      buyPackage({ id: PACKAGE, price: 10 }, { paymentMethodId: VISA, enableAutoTopUp: false }, HERE),
    );
    await first.letGo();
    const outcome = await again;
    patience.restore();
    expect([outcome, await timesPaid()]).toEqual(['bought', 1]);
  });

  test('that has come through late still switches the automatic one on, where that is asked for now', async () => {
    await app.control.intervene({ ...PURCHASE, status: 504 });
    await buy(VISA);
    await behindTheAppsBack.purchase();
    expect([await buy(VISA, true), await timesPaid()]).toEqual(['bought', 1]);
    expect((await app.sdk.topUps().getTopUpStatus({})).autoTopUpPackage?.id).toBe(PACKAGE);
  });

  test.each([
    ['has come through late is not bought again', true],
    ['has never arrived is bought by the next try', false],
  ])('that %s', async (_, isLate) => {
    await app.control.intervene({ ...PURCHASE, status: 504 });
    expect(await buy(VISA)).toBe('unknown');
    if (isLate) await behindTheAppsBack.purchase();
    expect([await buy(VISA), await timesPaid()]).toEqual(['bought', 1]);
  });
});

test('a card from another phone doesn’t pass for one that was not saved', async () => {
  const elsewhere = await app.sdk.payment().replaceProfilePaymentMethods({});
  await enterCard(app.url, elsewhere);
  await app.sdk.payment().createProfilePaymentMethods({ payload: elsewhere });
  await app.control.intervene({ verb: 'POST', path: '/app/profile/payment_methods', status: 502 });
  expect((await app.store.dispatch(addNewPaymentMethod.initiate({ options: {} }))).error).toBeDefined();
});
