import { answerOf } from '@/app/cache/answerOf';
import { isRecord } from '@/app/cache/isRecord';
import { askingPace } from '@/app/cache/lost_answers/askingPace';
import { mayHaveActed } from '@/app/cache/lost_answers/mayHaveActed';
import { orFindOut } from '@/app/cache/lost_answers/orFindOut';
import { untilAnswered } from '@/app/cache/lost_answers/untilAnswered';
import { untilFound } from '@/app/cache/lost_answers/untilFound';
import { toRequestError } from '@/app/cache/RequestError';
import { userStay } from '@/app/state/userStay';
import type { BalanceHistoryEntry, ErrorBody, SDK, TopUpPackage } from '@/backend_client';

import { paymentNotes, RECENT_MS } from '../paymentNotes';
import { countAutomatic, isCredit, markOf, movementsSince, purchasesOf, readMovements } from './movements';

const NOTE = 'purchase';

type Bought = Pick<TopUpPackage, 'id'> & Partial<TopUpPackage>;

/** A purchase whose end is unknown. */
interface Begun {
  id: TopUpPackage['id'];
  /** What the wallet had seen before. */
  known: string[];
  /** The app has given up waiting for it. */
  isGivenUp: boolean;
}

const earlierPurchase = ({ id }: Bought): Begun | undefined => {
  const note = paymentNotes.read(NOTE, RECENT_MS);
  if (!isRecord(note) || note.id !== id || !Array.isArray(note.known)) return undefined;
  return { id, known: note.known.map(String), isGivenUp: note.isGivenUp === true };
};

/** For when its end is known, or a credit comes that could pass for the purchase's. */
export const forgetEarlierPurchase = (): void => paymentNotes.forget(NOTE);

/** Whether the wallet has been credited with a purchase, and not with what it has bought by itself. */
const isCredited = async (sdk: SDK, bought: Bought, known: readonly string[], latest: BalanceHistoryEntry[]) => {
  const news = movementsSince(known, latest);
  if (!news.some(isCredit)) return false;
  const wallet = (await sdk.profile().getProfile({})).balances?.[0];
  // Converted into the wallet's currency, the price could be any sum.
  const { price, bonus } = wallet?.currencyId === bought.currencyId ? bought : {};
  const purchases = purchasesOf({ price, bonus }, news, latest).length;
  if (purchases === 0 || news.every(isCredit)) return purchases > 0;
  const { autoTopUpPackage, autoTopUpThreshHold } = await sdk.topUps().getTopUpStatus({});
  if (!autoTopUpPackage || (price !== undefined && autoTopUpPackage.price !== price)) return true;
  return purchases > countAutomatic(news, wallet?.amount ?? 0, Number(autoTopUpThreshHold));
};

/** Whether an earlier purchase has come through. Where the app was closed in the middle, the backend may still be at it. */
const hasComeThrough = async (sdk: SDK, bought: Bought, { known, isGivenUp }: Begun): Promise<boolean> => {
  const look = async () => (await isCredited(sdk, bought, known, await readMovements(sdk))) || undefined;
  return (await untilFound(() => untilAnswered(look), isGivenUp ? 0 : askingPace.lateMs)) ?? false;
};

/** The user may confirm it in their bank's app, and this one be closed meanwhile. */
const awaitsBank = (error: unknown): boolean => {
  const { transactionId }: ErrorBody = answerOf(toRequestError(error)).body;
  return transactionId !== undefined;
};

/**
 * Buys a package with a saved method, and doesn't end before it knows what came of it. Without an answer the wallet's
 * history tells; the balance can't, as a running session moves it too. So that is read first, and while it can't be,
 * nothing is bought. No answer: it has come through all the same.
 */
export const buyOnce = async <Answer>(
  sdk: SDK,
  bought: Bought,
  send: () => Promise<Answer>,
): Promise<{ answer?: Answer }> => {
  const isSameUser = userStay.sameUser();
  const earlier = earlierPurchase(bought);
  if (earlier && (await hasComeThrough(sdk, bought, earlier))) {
    forgetEarlierPurchase();
    return {};
  }

  const begun: Begun = { id: bought.id, known: (await readMovements(sdk)).map(markOf), isGivenUp: false };
  paymentNotes.keep(NOTE, begun);
  try {
    const purchase = send().then((answer) => ({ answer }));
    const result = await orFindOut<{ answer?: Answer }>(purchase, async () =>
      (await isCredited(sdk, bought, begun.known, await readMovements(sdk))) ? {} : undefined,
    );
    forgetEarlierPurchase();
    return result;
  } catch (error) {
    if (isSameUser()) {
      if (mayHaveActed(error) || awaitsBank(error)) paymentNotes.keep(NOTE, { ...begun, isGivenUp: true });
      else forgetEarlierPurchase();
    }
    throw error;
  }
};
