import { orFindOut } from '@/app/cache/orFindOut';
import { userStay } from '@/app/state/userStay';
import type { BalanceHistoryEntry, SDK, TopUpPackage } from '@/backend_client';

import { isCredited } from './walletRules';

interface Credit<Answer> {
  /** The package that is paid for. Without one any sum is looked for, and the request is safe to send. */
  bought?: Pick<TopUpPackage, 'id'> & Partial<TopUpPackage>;
  /** The wallet's latest movements. */
  read: () => Promise<BalanceHistoryEntry[]>;
  send: () => Promise<Answer>;
  /** What stands for an answer that was lost. */
  answer: Answer;
}

/** For so long the backend may still be at a purchase whose answer was given up. */
const LATE_MS = 120_000;

let unanswered: { id: TopUpPackage['id']; before: BalanceHistoryEntry[]; at: number } | undefined;
userStay.atEachEnd(() => (unanswered = undefined));

export const readMovements = async (sdk: SDK): Promise<BalanceHistoryEntry[]> =>
  (await sdk.payment().getProfileBalanceHistory({ page: 1, perPage: 10 })).data;

/**
 * Sends a request that credits the wallet at once, and doesn't end before it knows what came of it. Without an answer the
 * wallet's history tells; the balance can't, as a running session moves it too. So that is read first, and while it
 * can't be, nothing is bought.
 */
export const creditOnce = async <Answer>({ bought, read, send, answer }: Credit<Answer>): Promise<Answer> => {
  const before = await (bought ? read() : read().catch(() => undefined));
  if (!before) return send();
  if (bought) {
    const last = unanswered;
    unanswered = undefined;
    // The user tries again what they were told had failed, and it has come through meanwhile.
    const isLate = last?.id === bought.id && Date.now() - last.at < LATE_MS;
    if (isLate && isCredited(bought, last.before, before)) return answer;
  }

  return orFindOut(send(), async () => {
    if (isCredited(bought ?? {}, before, await read())) return answer;
    if (bought) unanswered = { id: bought.id, before, at: Date.now() };
    return undefined;
  });
};
