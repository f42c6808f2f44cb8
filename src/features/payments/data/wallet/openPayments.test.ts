import { askingPace } from '@/app/cache/lost_answers/askingPace';
import { pause } from '@/app/cache/pause';
import { userStay } from '@/app/state/userStay';
import { storedRecord } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';
import { AuthenticationService } from '@/features/auth/data/state/AuthenticationService';
import { setOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';
import { ProfileEndpoints } from '@/features/profile/data/ProfileEndpoints';
import { paymentSheet } from '@/platform/payment_sheet/paymentSheet';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { openPayments } from './openPayments';

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());

test('the next user doesn’t hear of a debit, and keeps their own note', async () => {
  const { dispatch } = app.store;
  await app.control.changeOperator('DE', { payments: { paymentProcessor: { type: 'Stripe' } } });
  dispatch(setOperatorCountry('DE'));
  let answer = (_isPaid: boolean) => {};
  jest.spyOn(paymentSheet, 'isPaid').mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  dispatch(openPayments.keep('pay session 1', { secret: 'of the one who leaves' }));
  const heard = dispatch(openPayments.settle('pay session 1'));
  userStay.end();
  dispatch(openPayments.keep('pay session 1', { secret: 'of the next' }));
  answer(true);
  expect(await heard).toBe('open');

  const isPaid = jest.spyOn(paymentSheet, 'isPaid').mockResolvedValue(true);
  expect(await dispatch(openPayments.settle('pay session 1'))).toBe('bought');
  expect(isPaid).toHaveBeenLastCalledWith('of the next');
});

test.each([
  { what: 'a debit that was cut off', payment: { secret: 'pi_7_secret' }, isPaid: false, end: 'open' },
  { what: 'a transfer at a bank', payment: { isAtTheirBank: true }, isPaid: true, end: 'bought' },
])('$what isn’t made again after its user has signed out and in, and is nothing to others', async (debit) => {
  const { dispatch } = app.store;
  const signIn = async (email: string) => {
    dispatch(AuthenticationService.resetAppState());
    await app.holdToken(email);
    await dispatch(ProfileEndpoints.endpoints.getProfile.initiate());
  };
  const settle = () => dispatch(openPayments.settle('pay session 1', async () => debit.isPaid));
  await signIn('anna@charge.demo');
  dispatch(openPayments.keep('pay session 1', debit.payment));
  await signIn('paula@charge.demo');
  expect(JSON.stringify(storedRecord(StorageKeyEnum.PURCHASES_UNDER_WAY))).not.toContain('pi_7');
  expect(await settle()).toBe('over');
  await signIn('anna@charge.demo');
  expect(await settle()).toBe(debit.end);
});

test.each([
  [1, 'bought'],
  [20, 'over'],
])('a payment of %d minutes ago that the unpaid debt doesn’t show counts as %s', async (minutes, end) => {
  const body = { id: 7, status: 'finalized' };
  const path = '/app/payment-transactions/{id}';
  await app.control.intervene({ verb: 'PATCH', path: `${path}/cancel-sca`, status: 200, body });
  await app.control.intervene({ verb: 'GET', path, status: 200, body });
  app.store.dispatch(openPayments.keep('fee', { transactionId: 7 }));
  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes * 60_000);
  expect(await app.store.dispatch(openPayments.settle('fee', async () => false))).toBe(end);
  later.mockRestore();
});

test('a payment at which the backend was long at work when the app was closed is found after the next start', async () => {
  app.store.dispatch(openPayments.keep('slow fee', { isCutOff: true }));
  await pause(askingPace.lateMs + 50);
  userStay.end();
  let looks = 0;
  const isPaid = async () => (looks += 1) > 2;
  expect(await app.store.dispatch(openPayments.settle('slow fee', isPaid))).toBe('bought');
});
