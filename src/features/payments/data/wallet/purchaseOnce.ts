import { mayHaveActed } from '@/app/cache/mayHaveActed';
import { orFindOut } from '@/app/cache/orFindOut';
import { userStay } from '@/app/state/userStay';
import type { BalanceHistoryEntry, SDK, TopUpPackage, TopUpPurchase } from '@/backend_client';

import { TRANSACTION_POLL_MS } from '../processor/transactionRules';
import { isCredited } from './walletRules';

/** For so long the backend may still be at a purchase whose answer was given up. */
const LATE_MS = 120_000;

let unanswered: { id: TopUpPackage['id']; before: BalanceHistoryEntry[]; at: number } | undefined;
userStay.atEachEnd(() => (unanswered = undefined));

const readLatest = async (sdk: SDK) => (await sdk.payment().getProfileBalanceHistory({ page: 1, perPage: 10 })).data;

const readUntilAnswered = async (sdk: SDK): Promise<BalanceHistoryEntry[]> => {
  const stay = userStay.signal();
  for (;;) {
    try {
      return await readLatest(sdk);
    } catch (error) {
      if (stay.aborted || !mayHaveActed(error)) throw error;
      await new Promise((resolve) => setTimeout(resolve, TRANSACTION_POLL_MS));
    }
  }
};

/**
 * Sends a purchase that moves money at once, and doesn't end before it knows what came of it. Without an answer the
 * wallet's history tells; the balance can't, as a running session moves it too. So that is read first, and while it
 * can't be, nothing is bought.
 */
export const purchaseOnce = async (
  sdk: SDK,
  bought: Pick<TopUpPackage, 'id'> & Partial<TopUpPackage>,
  send: () => Promise<TopUpPurchase>,
): Promise<TopUpPurchase> => {
  const before = await readLatest(sdk);
  const last = unanswered;
  unanswered = undefined;
  // The user tries again what they were told had failed, and it has come through meanwhile.
  if (last?.id === bought.id && Date.now() - last.at < LATE_MS && isCredited(bought, last.before, before)) return {};

  return orFindOut(send(), async () => {
    if (isCredited(bought, before, await readUntilAnswered(sdk))) return {};
    unanswered = { id: bought.id, before, at: Date.now() };
    return undefined;
  });
};
