import type { Amount, BalanceHistoryEntry, TopUpPackage } from '@/backend_client';
import type { Backend } from '../Backend';
import { HERE } from '../http/HERE';
import { bankDecision } from '../rules/bankDecision';
import { convert } from '../rules/convert';
import { ownPayer } from '../rules/payers';
import { toCents } from '../rules/toCents';
import { operatorOfUser } from '../world/operatorOf';
import type { User } from '../world/User';
import type { World } from '../world/World';
import { book } from './book';

export interface Money {
  amount: Amount;
  currencyId: number;
}

/** What a user's wallet holds, in this currency. */
export const balanceOf = ({ profile }: User, currencyId: number): Amount => {
  const [balance] = profile.balances ?? [];
  return balance ? convert(balance.amount ?? 0, balance.currencyId, currencyId) : 0;
};

/** Adds an amount to the wallet, or takes it out if it is below 0. Notes that in the history and tells the user. */
export const changeBalance = (
  backend: Backend,
  user: User,
  money: Money,
  details: Pick<BalanceHistoryEntry, 'note' | 'receiptUrl' | 'reason' | 'app_info'>,
): void => {
  const { clock, broadcast } = backend;
  const currencyId = user.profile.balances?.[0]?.currencyId ?? money.currencyId;
  const held = balanceOf(user, currencyId);
  // All that the wallet holds may be worth a cent more once it was converted there and back.
  const amount = Math.max(-held, convert(money.amount, money.currencyId, currencyId));
  const balance = toCents(held + amount);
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

export const topUp = (backend: Backend, user: User, { price, bonus = 0, currencyId }: TopUpPackage): void => {
  const receiptUrl = `${HERE}/documents/receipts/top-up-${backend.world.nextId()}.pdf`;
  changeBalance(backend, user, { amount: price, currencyId }, { note: 'Top-up', receiptUrl });
  if (bonus > 0) {
    const app_info = 'Comes with the larger packages.';
    changeBalance(backend, user, { amount: bonus, currencyId }, { note: 'Bonus', app_info });
  }
};

/** The package that the user's automatic top-up buys. It may come from another country than the user is in. */
export const automaticPackageOf = ({ operators }: World, { autoTopUpPackageId }: User): TopUpPackage | undefined =>
  [...operators.values()].flatMap(({ topUpPackages }) => topUpPackages).find(({ id }) => id === autoTopUpPackageId);

/** Buys the user's package when the balance is low, less what a running session has cost so far. True once it has. */
export const topUpAutomatically = (backend: Backend, user: User, owed?: Money): boolean => {
  const { topUp: status, currencyId } = operatorOfUser(backend.world, user);
  const chosen = automaticPackageOf(backend.world, user);
  const method = ownPayer(user);
  const left = balanceOf(user, currencyId) - (owed ? convert(owed.amount, owed.currencyId, currencyId) : 0);
  if (!status.autoTopUpEnabled || !chosen || !method || left > Number(status.autoTopUpThreshHold ?? 0)) return false;
  const isPaid = bankDecision(method) === 'pays';
  const outcome = isPaid ? 'paid' : 'declined';
  book(backend, user, { purpose: 'automatic top-up', amount: chosen.price, method: method.name, outcome });
  if (isPaid) topUp(backend, user, chosen);
  return isPaid;
};
