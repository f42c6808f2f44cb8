import { getResponseErrorMessage } from '@/app/cache/getResponseErrorMessage';

import { openApp, type TestApp } from '../../../../test/openApp';
import { PaymentsEndpoints } from './methods/PaymentsEndpoints';
import { PartnersEndpoints } from './partners/PartnersEndpoints';
import { HistoryEndpoints } from './wallet/HistoryEndpoints';
import { TopUpEndpoints } from './wallet/TopUpEndpoints';
import { VouchersEndpoints } from './wallet/VouchersEndpoints';

const { addNewPaymentMethod } = PaymentsEndpoints.endpoints;
const { updateProfilePartners } = PartnersEndpoints.endpoints;
const { getBalanceHistory } = HistoryEndpoints.endpoints;
const { createTopUpPurchase } = TopUpEndpoints.endpoints;
const { redeemVoucher } = VouchersEndpoints.endpoints;

const topUp = { topUpId: 1, payload: { paymentMethodId: 201, enableAutoTopUp: false } };

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
  await app.holdToken();
});
afterAll(() => app.close());

test.each([
  ['POST /app/profile/payment_methods', () => app.store.dispatch(addNewPaymentMethod.initiate({ options: {} }))],
  ['PUT /app/profile/partners', () => app.store.dispatch(updateProfilePartners.initiate({ partnerId: 1 }))],
  ['GET /app/profile/balance_history', () => app.store.dispatch(getBalanceHistory.initiate())],
  ['POST /app/top-up/{id}/purchase', () => app.store.dispatch(createTopUpPurchase.initiate(topUp))],
  ['POST /app/profile/redeem_voucher', () => app.store.dispatch(redeemVoucher.initiate({ voucher: 'WELCOME-10' }))],
])('%s: a refusal tells what is wrong with each field, no answer is no success', async (request, send) => {
  const [verb = '', path = ''] = request.split(' ');
  const body = { message: 'Not valid', errors: { name: ['Too short'] } };
  await app.control.intervene({ verb, path, status: 422, body });
  expect(getResponseErrorMessage((await send()).error)).toMatchObject({
    message: body.message,
    fieldErrors: body.errors,
  });

  await app.control.intervene({ verb, path, loseAnswer: true, status: 500 });
  const { error } = await send();
  expect(error).toEqual({ message: expect.any(String), code: expect.any(String) });
});
