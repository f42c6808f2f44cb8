import { userStay } from '@/app/state/userStay';
import { setOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';
import { paymentSheet } from '@/platform/payment_sheet/paymentSheet';

import { openApp } from '../../../../../test/openApp';
import { openPayments } from './openPayments';

test('the next user doesn’t hear of a debit, and keeps their own note', async () => {
  const app = await openApp();
  const { dispatch } = app.store;
  await app.control.changeOperator('DE', { payments: { paymentProcessor: { type: 'Stripe' } } });
  dispatch(setOperatorCountry('DE'));
  let answer = (_isPaid: boolean) => {};
  jest.spyOn(paymentSheet, 'isPaid').mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  openPayments.keep('pay session 1', { secret: 'of the one who leaves' });
  const heard = dispatch(openPayments.settle('pay session 1'));
  userStay.end();
  openPayments.keep('pay session 1', { secret: 'of the next' });
  answer(true);
  expect(await heard).toBe('open');

  const isPaid = jest.spyOn(paymentSheet, 'isPaid').mockResolvedValue(true);
  expect(await dispatch(openPayments.settle('pay session 1'))).toBe('bought');
  expect(isPaid).toHaveBeenLastCalledWith('of the next');
  await app.close();
});
