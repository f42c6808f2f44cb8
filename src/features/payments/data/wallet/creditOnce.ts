import { mayHaveActed } from '@/app/cache/mayHaveActed';
import { orFindOut } from '@/app/cache/orFindOut';
import { userStay } from '@/app/state/userStay';
import type { BalanceHistoryEntry, SDK, TopUpPackage } from '@/backend_client';

import { TRANSACTION_POLL_MS } from '../processor/transactionRules';
import { isCredited } from './walletRules';

/** What a request is to bring into the wallet; without a price, any sum. */
interface Credit<Answer> extends Partial<Pick<TopUpPackage, 'price' | 'bonus'>> {
  /** By which it is known when it is tried again: "package/1". */
  subject: string;
  /** The wallet's latest movements. */
  read: () => Promise<BalanceHistoryEntry[]>;
  send: () => Promise<Answer>;
  /** What stands for an answer that was lost. */
  answer: Answer;
  /** Takes no money, so it is sent even while the wallet can't be read. */
  isFree?: boolean;
}

/** For so long the backend may still be at a request whose answer was given up. */
const LATE_MS = 120_000;

const unanswered = new Map<string, { before: BalanceHistoryEntry[]; at: number }>();
userStay.atEachEnd(() => unanswered.clear());

export const readMovements = async (sdk: SDK): Promise<BalanceHistoryEntry[]> =>
  (await sdk.payment().getProfileBalanceHistory({ page: 1, perPage: 10 })).data;

/** A refusal shows nothing. */
const readUntilAnswered = async (read: () => Promise<BalanceHistoryEntry[]>, stay: AbortSignal) => {
  for (;;) {
    try {
      return await read();
    } catch (error) {
      if (stay.aborted) throw error;
      if (!mayHaveActed(error)) return [];
      await new Promise((resolve) => setTimeout(resolve, TRANSACTION_POLL_MS));
    }
  }
};

/**
 * Sends a request that credits the wallet at once, and doesn't end before it knows what came of it. Without an answer the
 * wallet's history tells; the balance can't, as a running session moves it too. So that is read first, and while it
 * can't be, nothing is bought.
 */
export const creditOnce = async <Answer>(credit: Credit<Answer>): Promise<Answer> => {
  const { subject, read, send, answer, isFree } = credit;
  const stay = userStay.signal();
  const before = await (isFree ? read().catch(() => undefined) : read());
  if (!before) return send();
  const last = unanswered.get(subject);
  unanswered.delete(subject);
  // The user tries again what they were told had failed, and it has come through meanwhile.
  if (last && Date.now() - last.at < LATE_MS && isCredited(credit, last.before, before)) return answer;

  return orFindOut(send(), async () => {
    if (isCredited(credit, before, await readUntilAnswered(read, stay))) return answer;
    unanswered.set(subject, { before, at: Date.now() });
    return undefined;
  });
};
