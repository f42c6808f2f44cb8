import type { RootState } from '@/app/state/RootState';
import { AuthenticationService } from '@/features/auth/data/state/AuthenticationService';

import { openApp, type TestApp } from '../../../../test/openApp';
import { lookBeforePaying } from './lookBeforePaying';
import { PaymentsEndpoints } from './methods/PaymentsEndpoints';
import { packageOf, TopUpEndpoints } from './wallet/TopUpEndpoints';

const [CARD, OTHER_CARD] = [201, 202];

jest.mock('@/app/cache/rtkBackoff', () => ({ rtkBackoff: () => () => Promise.resolve() }));

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());
beforeEach(async () => {
  await app.control.reset();
  await app.holdToken();
  // As an open page holds them.
  await Promise.all([
    app.store.dispatch(TopUpEndpoints.endpoints.getTopUpPackages.initiate(undefined, { forceRefetch: true })),
    app.store.dispatch(PaymentsEndpoints.endpoints.getPaymentMethods.initiate(undefined, { forceRefetch: true })),
  ]);
});

const look = (paymentId: number = CARD) =>
  app.store.dispatch(
    lookBeforePaying({ offer: (state: RootState) => packageOf(state, 1), read: ['GetTopUpPackages'], paymentId }),
  );

test('nothing has changed', async () => {
  expect(await look()).toBe('same');
});

test('a new price is there to be seen before anything is sent, and holds from then on', async () => {
  await app.control.changeOperator('DE', {
    topUpPackages: [{ id: 1, price: 20, currencyId: 1, operatorCountry: 'DE' }],
  });
  expect(await look()).toBe('changed');
  expect(packageOf(app.store.getState(), 1)?.price).toBe(20);
  expect(await look()).toBe('same');
});

test('a card that another device has replaced as the default, or deleted, pays nothing unseen', async () => {
  await app.sdk.payment().updateProfilePaymentMethod({ id: OTHER_CARD, payload: { is_default: true } });
  expect(await look()).toBe('changed');
  await app.sdk.payment().deleteProfilePaymentMethod({ id: CARD });
  expect(await look()).toBe('changed');
  expect(await look(OTHER_CARD)).toBe('same');
});

test.each(['/app/top-up', '/app/profile/payment_methods'])('without an answer of %s nobody knows', async (path) => {
  await app.control.intervene({ verb: 'GET', path, status: 503 });
  expect(await look()).toBe('unread');
  expect(await look()).toBe('same');
});

test('who leaves during the look is told nothing at the sign-in', async () => {
  const answer = await app.control.hold({ verb: 'GET', path: '/app/top-up' });
  const verdict = look();
  await answer.reached();
  app.store.dispatch(AuthenticationService.resetAppState());
  await answer.letGo();
  expect(await verdict).toBe('left');
});
