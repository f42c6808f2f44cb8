import type { PaymentTransaction } from '@/backend_client';

import { openApp, type TestApp } from '../../../../../test/openApp';
import type { AskBank } from '../processor/transactionRules';
import { keptPayments } from './keptPayments';
import { type Bill, payDebt } from './payDebt';

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
  await app.holdToken();
});
afterAll(() => app.close());

const DEBIT = { id: 7, status: 'pending' } as PaymentTransaction;
const QUESTION = { ...DEBIT, scaMeta: { redirectUrl: 'https://bank.example' } };

/** A debt at a backend that takes the money of every request. `tell` makes the bill after so many payments. */
const owe = (name: string, tell: (payments: number) => Partial<Bill>, answer: PaymentTransaction | null = null) => {
  const seen: Bill = { isPaid: false, lines: ['Fee: 5,00 €'] };
  const pay = jest.fn(async () => answer);
  const read = async () => ({ ...seen, ...tell(pay.mock.calls.length) });
  const press = (askBank: AskBank = async () => true) =>
    app.store.dispatch(payDebt({ name, seen, read, pay }, askBank));
  return { press, pay };
};

const tellOfPayment = (status: string) =>
  app.control.intervene({ verb: 'GET', path: '/app/payment-transactions/7', status: 200, body: { id: 7, status } });

test('two presses at once pay once', async () => {
  const { press, pay } = owe('twice', (payments) => ({ isPaid: payments > 0 }));
  expect(await Promise.all([press(), press()])).toEqual(['paid', 'paid']);
  expect(pay).toHaveBeenCalledTimes(1);
});

test('a payment is kept on the phone before it is sent, as the app may be closed before the answer', async () => {
  const { press, pay } = owe('kept', (payments) => ({ isPaid: payments > 0 }));
  pay.mockImplementation(async () => {
    expect(app.store.dispatch(keptPayments.read('kept'))).toMatchObject({ isCutOff: true });
    return null;
  });
  expect(await press()).toBe('paid');
  await pay.mock.results[0]?.value;
});

test.each([
  ['a payment', null, 0],
  ['a debit, which takes days,', DEBIT, 20],
])('%s that the bill doesn’t show isn’t made again', async (name, answer, minutes) => {
  await tellOfPayment('pending');
  const { press, pay } = owe(name, () => ({}), answer);
  expect(await press()).toBe('open');
  const { now } = Date;
  const later = jest.spyOn(Date, 'now').mockImplementation(() => now() + minutes * 60_000);
  expect(await press()).toBe('open');
  later.mockRestore();
  expect(pay).toHaveBeenCalledTimes(1);
});

test('a payment that the bill names until the bank has said yes isn’t followed by another', async () => {
  let isConfirmed = false;
  const { press, pay } = owe('named', () => ({ payment: isConfirmed ? null : QUESTION }));
  expect(await press(async () => (isConfirmed = true))).toBe('open');
  await tellOfPayment('finalized');
  expect(await press()).toBe('open');
  expect(pay).not.toHaveBeenCalled();
});

test('a payment isn’t called failed because the bill can’t be read', async () => {
  let isOnline = true;
  const { press } = owe('unread', () => {
    if (isOnline) return {};
    throw new Error('No answer');
  });
  expect(await press()).toBe('open');
  isOnline = false;
  expect(await press()).toBe('unread');
});
