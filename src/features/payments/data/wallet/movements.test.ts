import type { BalanceHistoryEntry } from '@/backend_client';

import { countAutomatic, markOf, movementsSince, purchasesOf } from './movements';

const row = (amount: number, minute: number, receiptUrl?: string): BalanceHistoryEntry => ({
  amount: Math.abs(amount),
  operationType: amount < 0 ? 'debit' : 'credit',
  timestamp: `2026-05-01T10:${minute}:00Z`,
  receiptUrl,
});
const RECEIPT = 'https://backend.example/receipt.pdf';
const old = Array.from({ length: 12 }, (_, index) => row(-5, 59 - index));
const page = (rows: BalanceHistoryEntry[]) => rows.slice(0, 10);

test.each([
  ['none', [], old],
  ['two alike', [row(10, 59), row(10, 59)], old],
  ['a movement like the last', [row(-5, 59)], old],
  ['a whole page', Array.from({ length: 10 }, () => row(10, 59)), old],
  ['the very first', [row(10, 59)], []],
])('new movements: %s', (_, news, before) => {
  expect(movementsSince(page(before).map(markOf), page([...news, ...before]))).toEqual(news);
});

test.each([
  ['its price', [row(10, 59, RECEIPT)], 1],
  ['its price with the bonus', [row(12, 59, RECEIPT)], 1],
  ['a voucher of the same sum', [row(10, 59)], 0],
  ['another package', [row(25, 59, RECEIPT)], 0],
])('a package of 10 and a bonus of 2: %s', (_, news, count) => {
  expect(purchasesOf({ price: 10, bonus: 2 }, news, [...news, row(25, 10, RECEIPT)])).toHaveLength(count);
});

test('where no purchase has a receipt, none is asked for', () => {
  const news = [row(10, 59)];
  expect(purchasesOf({ price: 10 }, news, news)).toHaveLength(1);
});

test.each([
  ['a debit that left too little', [row(10, 59), row(-8, 58)], 12, 1],
  ['the same, and a purchase', [row(10, 59), row(10, 59), row(-8, 58)], 22, 1],
  ['a debit that left enough', [row(10, 59), row(-8, 58)], 30, 0],
  ['nothing', [row(10, 59)], 12, 0],
])('the wallet buys by itself after %s', (_, news, balance, count) => {
  expect(countAutomatic(news, balance, 5)).toBe(count);
});
