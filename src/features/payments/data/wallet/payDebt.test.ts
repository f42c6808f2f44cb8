import type { PaymentTransaction } from '@/backend_client';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { type Bill, payDebt } from './payDebt';

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
  await app.holdToken();
});
afterAll(() => app.close());

const DEBIT = { id: 7, status: 'pending' } as PaymentTransaction;

// This backend takes the money of every request.
test.each([
  { what: 'two presses at once', isShown: true, isAtOnce: true, ends: ['paid', 'paid'] },
  { what: 'a bill that never shows it', ends: ['open', 'open'] },
  { what: 'a bill that never shows the debit', answer: DEBIT, ends: ['open', 'open'] },
])('with $what, a debt is paid once', async ({ what, isShown = false, isAtOnce = false, answer = null, ends }) => {
  await app.control.intervene({ verb: 'GET', path: '/app/payment-transactions/7', status: 200, body: DEBIT });
  const bill: Bill = { isPaid: false, lines: ['Fee: 5,00 €'] };
  let payments = 0;
  const pay = async () => {
    payments += 1;
    return answer;
  };
  const read = async () => ({ ...bill, isPaid: isShown && payments > 0 });
  const press = () => app.store.dispatch(payDebt({ name: what, seen: bill, read, pay }, async () => true));
  const pressed = [press()];
  if (!isAtOnce) await pressed[0];
  expect([await Promise.all([...pressed, press()]), payments]).toEqual([ends, 1]);
});
