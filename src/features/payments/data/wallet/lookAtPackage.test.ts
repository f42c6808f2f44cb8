import { AuthenticationService } from '@/features/auth/data/state/AuthenticationService';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { buyPackage, lookAtPackage } from './buyPackage';
import { TopUpEndpoints } from './TopUpEndpoints';

const [CARD, OTHER_CARD] = [201, 202];
const SEEN = { id: 1, price: 10 };

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());
beforeEach(async () => {
  await app.control.reset();
  await app.holdToken();
  // Reads the packages, as an open page does.
  await readPackages();
});

const readPackages = () =>
  app.store.dispatch(TopUpEndpoints.endpoints.getTopUpPackages.initiate(undefined, { forceRefetch: true }));
const look = (offer = SEEN) => app.store.dispatch(lookAtPackage(offer));

test('nothing has changed', async () => {
  expect(await look()).toBe('same');
});

test.each([
  ['found by the look', async () => {}],
  ['that has come to the screen after the press', readPackages],
])('a new price %s is to be seen before anything is sent', async (_, show) => {
  const package1 = { currencyId: 1, operatorCountry: 'DE', ...SEEN };
  await app.control.changeOperator('DE', { topUpPackages: [{ ...package1, price: 20 }] });
  await show();
  expect(await look()).toEqual({ news: ['20'] });
  expect(await look({ id: 1, price: 20 })).toBe('same');
});

test('the card that was named pays, also when another one is the default by now, and none once it is deleted', async () => {
  const buy = () =>
    app.store.dispatch(buyPackage(SEEN, { paymentMethodId: CARD, enableAutoTopUp: false }, { isHere: () => true }));
  await app.sdk.payment().updateProfilePaymentMethod({ id: OTHER_CARD, payload: { is_default: true } });
  await buy();
  expect(await app.control.books()).toMatchObject([{ outcome: 'paid', method: expect.stringContaining('Visa') }]);
  await app.sdk.payment().deleteProfilePaymentMethod({ id: CARD });
  await buy();
  expect(await app.control.books()).toHaveLength(1);
});

test('without an answer the price is unknown, unless a new one is already on the phone', async () => {
  await app.control.intervene({ verb: 'GET', path: '/app/top-up', status: 503, times: 2 });
  expect(await look()).toBe('unread');
  expect(await look({ id: 1, price: 8 })).toEqual({ news: ['10'] });
});

test('after hours in a locked phone the user has to decide again', async () => {
  const verdict = look();
  const later = Date.now() + 3 * 3_600_000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(later);
  expect(await verdict).toEqual({ news: expect.arrayContaining(['10']) });
  clock.mockRestore();
});

test('a user who signs out during the look is told nothing at the sign-in', async () => {
  const answer = await app.control.hold({ verb: 'GET', path: '/app/top-up' });
  const verdict = look();
  await answer.reached();
  app.store.dispatch(AuthenticationService.resetAppState());
  await answer.letGo();
  expect(await verdict).toBe('left');
});
