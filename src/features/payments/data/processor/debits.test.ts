import { userStay } from '@/app/state/userStay';
import { paymentSheet } from '@/platform/payment_sheet/paymentSheet';

import { hasBeenDebited, noteDebit } from './debits';

test('the next user doesn’t hear of a debit, and keeps their own note', async () => {
  let answer = (_isPaid: boolean) => {};
  jest.spyOn(paymentSheet, 'isPaid').mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  noteDebit('top-up/1', 'secret of the one who leaves');
  const heard = hasBeenDebited('top-up/1');
  userStay.end();
  noteDebit('top-up/1', 'secret of the next');
  answer(true);
  await expect(heard).rejects.toThrow();

  const isPaid = jest.spyOn(paymentSheet, 'isPaid').mockResolvedValue(true);
  expect(await hasBeenDebited('top-up/1')).toBe(true);
  expect(isPaid).toHaveBeenLastCalledWith('secret of the next');
});
