import type { BalanceHistoryEntry } from '@/backend_client';
import type { Backend } from '../Backend';
import { toCents } from '../rules/toCents';
import type { User } from '../world/User';
import { operatorOfUser } from '../world/operatorOf';

export const balanceOf = (user: User): number => user.profile.balances?.[0]?.amount ?? 0;

/** Credits (above 0) or debits (below 0) the wallet, writes it down and tells the user. */
export const changeBalance = (
  { world, clock, broadcast }: Backend,
  user: User,
  amount: number,
  details: Pick<BalanceHistoryEntry, 'note' | 'receiptUrl' | 'app_info'>,
): void => {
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
};
