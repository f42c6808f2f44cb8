import { setTimeout as pass } from 'node:timers/promises';

import { paymentSheet } from '@/platform/payment_sheet/paymentSheet';

import { enterCard } from '../../../../../local_backend/testing/enterCard';
import { openApp, type TestApp } from '../../../../../test/openApp';
import { PartnersEndpoints } from '../partners/PartnersEndpoints';
import { PaymentsEndpoints } from './PaymentsEndpoints';

const { getPaymentMethods, getPaymentMethodIntent, addNewPaymentMethod, setDefaultPaymentMethod, deletePaymentMethod } =
  PaymentsEndpoints.endpoints;

const [VISA, MASTERCARD, EXPIRED] = [201, 202, 203];

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
beforeEach(async () => {
  await app.control.reset();
  await app.holdToken();
  await app.store.dispatch(getPaymentMethods.initiate(undefined, { forceRefetch: true }));
});
afterAll(() => app.close());

const methods = () => getPaymentMethods.select()(app.store.getState()).data ?? [];
const defaults = () => methods().flatMap((method) => (method.default ? [method.id] : []));
const untilRead = () => Promise.all(app.store.dispatch(PaymentsEndpoints.util.getRunningQueriesThunk()));

test('a card is saved only once the processor has it', async () => {
  const { dispatch } = app.store;
  await app.control.changeOperator('DE', { payments: { paymentProcessor: { type: 'Stripe' } } });
  const { data: options = {} } = await dispatch(getPaymentMethodIntent.initiate());
  const card = { paymentProcessorType: 'Stripe', options } as const;
  const check = jest.spyOn(paymentSheet, 'checkCard');

  check.mockResolvedValueOnce({ error: { code: 'Failed', message: 'Not ready' } });
  const refused = await dispatch(addNewPaymentMethod.initiate(card));
  expect(refused.error).toEqual({ code: 'Failed', message: 'Not ready' });
  await untilRead();
  expect(methods()).toHaveLength(3);

  await enterCard(app.url, options);
  expect(await dispatch(addNewPaymentMethod.initiate(card))).toEqual({ data: null });
  await untilRead();
  expect(methods()).toHaveLength(4);
  expect(check).toHaveBeenLastCalledWith(options.client_secret);

  const again = await dispatch(addNewPaymentMethod.initiate(card));
  expect(again.error).toMatchObject({ response: { status: 422, data: { message: expect.any(String) } } });
});

test('each method that is added gets a secret of its own', async () => {
  await app.control.forgetRequests();
  for (let visit = 1; visit <= 2; visit += 1) {
    const mandate = getPaymentMethodIntent.initiate({ methodType: 'bank_transfer', bankTransferType: 'sepa' });
    const screen = app.store.dispatch(mandate);
    await screen;
    screen.unsubscribe();
    await pass(50);
  }
  expect(await app.control.requests('PUT')).toHaveLength(2);
});

test('the new default shows at once, and stays without asking again', async () => {
  const { dispatch } = app.store;
  await app.control.forgetRequests();
  const change = dispatch(setDefaultPaymentMethod.initiate(MASTERCARD));
  expect(defaults()).toEqual([MASTERCARD]);
  await change;
  expect(defaults()).toEqual([MASTERCARD]);
  expect(await app.control.requests('GET')).toEqual([]);
});

test('a default change that fails brings no deleted method back', async () => {
  const { dispatch } = app.store;
  const path = `/app/profile/payment_methods/${MASTERCARD}`;
  const held = await app.control.hold({ verb: 'PATCH', path, status: 500 });
  const change = dispatch(setDefaultPaymentMethod.initiate(MASTERCARD));
  await dispatch(deletePaymentMethod.initiate(EXPIRED));
  await held.letGo();
  expect((await change).error).toMatchObject({ response: { status: 500 } });
  await untilRead();
  expect(methods().map(({ id }) => id)).toEqual([VISA, MASTERCARD]);
  expect(defaults()).toEqual([VISA]);
});

test('after a deletion the remaining methods are the list, also without an answer', async () => {
  const { dispatch } = app.store;
  await dispatch(deletePaymentMethod.initiate(VISA));
  expect(defaults()).toEqual([MASTERCARD]);

  await app.control.intervene({ verb: 'DELETE', path: '/app/profile/payment_methods/{id}', loseAnswer: true });
  const lost = await dispatch(deletePaymentMethod.initiate(EXPIRED));
  expect(lost.error).toBeUndefined();
  expect(methods()).toHaveLength(1);
});

test('a read that began before a deletion brings nothing back', async () => {
  const { dispatch } = app.store;
  const body = { data: methods() };
  const held = await app.control.hold({ verb: 'GET', path: '/app/profile/payment_methods', status: 200, body });
  const read = dispatch(getPaymentMethods.initiate(undefined, { forceRefetch: true }));
  await held.reached();
  await dispatch(deletePaymentMethod.initiate(EXPIRED));
  await held.letGo();
  await read;
  expect(methods().map(({ id }) => id)).toEqual([VISA, MASTERCARD]);
});

test('a partner may bring a payment method, an unknown one does not', async () => {
  const { dispatch } = app.store;
  const { acceptPartnerInvite } = PartnersEndpoints.endpoints;
  await app.control.forgetRequests();
  await dispatch(acceptPartnerInvite.initiate({ code: 'nobody' }));
  expect(await app.control.requests('GET')).toEqual([]);

  const { data } = await dispatch(acceptPartnerInvite.initiate({ code: '1-A7F3' }));
  expect(data).toMatchObject({ allowCorporate: true });
  await untilRead();
  expect(await app.control.requests('GET', '/app/profile/payment_methods')).toHaveLength(1);
});
