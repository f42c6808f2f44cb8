import type { BalanceHistoryEntry, TopUpPackage } from '@/backend_client';
import type { Backend } from '../Backend';
import { HERE } from '../http/HERE';
import { bankDecision } from '../rules/bankDecision';
import { toCents } from '../rules/toCents';
import { operatorOfUser } from '../world/operatorOf';
import type { User } from '../world/User';
import { book } from './book';

export const balanceOf = (user: User): number => user.profile.balances?.[0]?.amount ?? 0;

/** Credits (above 0) or debits (below 0) the wallet, writes it down and tells the user. */
export const changeBalance = (
  backend: Backend,
  user: User,
  amount: number,
  details: Pick<BalanceHistoryEntry, 'note' | 'receiptUrl' | 'reason' | 'app_info'>,
): void => {
  const { world, clock, broadcast } = backend;
  const currencyId = user.profile.balances?.[0]?.currencyId ?? operatorOfUser(world, user).currencyId;
  const balance = toCents(balanceOf(user) + amount);
  user.profile.balances = [{ amount: balance, currencyId }];
  user.balanceHistory.unshift({
    timestamp: clock.iso(),
    amount: Math.abs(amount),
    currencyId,
    operationType: amount < 0 ? 'debit' : 'credit',
    ...details,
  });
  broadcast.toUser(user.profile.id, 'BalanceUpdated', { balance, currency: { id: currencyId } });
  if (amount < 0) topUpAutomatically(backend, user);
};

export const topUp = (backend: Backend, user: User, { price, bonus = 0 }: TopUpPackage): void => {
  const receiptUrl = `${HERE}/documents/receipts/top-up-${backend.world.nextId()}.pdf`;
  changeBalance(backend, user, price, { note: 'Top-up', receiptUrl });
  if (bonus > 0) changeBalance(backend, user, bonus, { note: 'Bonus', app_info: 'Comes with the larger packages.' });
};

const topUpAutomatically = (backend: Backend, user: User): void => {
  const { topUpPackages, topUp: status } = operatorOfUser(backend.world, user);
  const chosen = topUpPackages.find(({ id }) => id === user.autoTopUpPackageId);
  const method = user.paymentMethods.find((each) => each.default);
  const isLow = balanceOf(user) <= Number(status.autoTopUpThreshHold ?? 0);
  if (!chosen || !isLow || !method) return;
  const outcome = bankDecision(method) === 'pays' ? 'paid' : 'declined';
  book(backend, user, { purpose: 'automatic top-up', amount: chosen.price, method: method.name, outcome });
  if (outcome === 'paid') topUp(backend, user, chosen);
};
