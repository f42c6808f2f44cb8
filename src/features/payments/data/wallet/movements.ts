import { toMark } from '@/app/storage/toMark';
import { type BalanceHistoryEntry, OperationTypeEnum, type SDK, type TopUpPackage } from '@/backend_client';

/** The wallet's latest movements, newest first. */
export const readMovements = async (sdk: SDK): Promise<BalanceHistoryEntry[]> =>
  (await sdk.payment().getProfileBalanceHistory({ page: 1, perPage: 10 })).data;

/** A mark for a movement, which has no id. It may stay on the phone after a sign-out, and tells others nothing. */
export const markOf = ({ timestamp, operationType, amount }: BalanceHistoryEntry): number =>
  toMark([timestamp, operationType, amount].join());

/** The movements that came after the marked ones. */
export const movementsSince = (
  known: readonly number[],
  latest: readonly BalanceHistoryEntry[],
): BalanceHistoryEntry[] => {
  const marks = latest.map(markOf);
  const firstKnown = marks.findIndex((_, start) => marks.slice(start).every((mark, place) => mark === known[place]));
  return latest.slice(0, firstKnown === -1 ? undefined : firstKnown);
};

export const isCredit = ({ operationType }: BalanceHistoryEntry): boolean => operationType === OperationTypeEnum.Credit;

/** A voucher's credit: nobody has paid for it, so it has no receipt. */
export const isGift = (movement: BalanceHistoryEntry): boolean => isCredit(movement) && !movement.receiptUrl;

/** Whether purchases have receipts here. If so, a credit without a receipt is no purchase. */
export const haveReceipts = (latest: readonly BalanceHistoryEntry[]): boolean =>
  latest.some((movement) => isCredit(movement) && movement.receiptUrl);

/** The credits that may come from the purchase of this package. */
export const purchasesOf = (
  { price, bonus = 0 }: Partial<TopUpPackage>,
  news: readonly BalanceHistoryEntry[],
  latest: readonly BalanceHistoryEntry[],
): BalanceHistoryEntry[] => {
  // The bonus may have a row of its own. Sums of decimals are never exact.
  const fits = (amount = 0) =>
    price === undefined || [price, price + bonus].some((sum) => Math.abs(sum - amount) < 0.001);
  const isNone = haveReceipts(latest) ? isGift : () => false;
  return news.filter((movement) => isCredit(movement) && fits(movement.amount) && !isNone(movement));
};

/** How often the automatic top-up has bought: once after each debit that left too little. */
export const countAutomatic = (news: readonly BalanceHistoryEntry[], balance: number, threshold: number): number => {
  let after = balance;
  return news.filter((movement, place) => {
    const amount = Math.abs(movement.amount ?? 0);
    const before = isCredit(movement) ? after - amount : after + amount;
    after = before;
    const previous = news[place + 1];
    return isCredit(movement) && previous !== undefined && !isCredit(previous) && before <= threshold;
  }).length;
};
