import { isRecord } from '@/app/cache/isRecord';
import { type PaymentTransaction, PaymentTransactionStatusEnum, type TopUpPackage } from '@/backend_client';

import { requiresSCA, statusOf } from '../processor/transactionRules';

export type PurchaseStage =
  /** The price, or the outcome of an earlier purchase, is being read. */
  | 'looking'
  /** The request is under way, or its lost answer is being looked for. */
  | 'sending'
  /** The user has to confirm the payment. */
  | 'offered'
  /** The bank is asking the user, in a sheet or on a page. */
  | 'atBank'
  /** The user has answered, and the backend hasn't told the outcome yet. */
  | 'waiting'
  | 'cancelling'
  /** Nothing is under way any more, but the purchase may have gone through. */
  | 'unknown'
  | 'bought'
  | 'failed';

/** A purchase of credit for the wallet. This record is the only place that tells how it stands. */
export interface Purchase {
  id: string;
  stage: PurchaseStage;
  /** When the purchase reached its stage. */
  at: number;
  /** The user hasn't been told of this stage yet. */
  isNews?: boolean;
  /** Missing if a message from the bank has opened the purchase. */
  topUpId?: TopUpPackage['id'];
  /** Marks of the wallet's movements before the purchase: a credit without such a mark may come from it. */
  known?: number[];
  /** The payment's id at the backend. */
  transactionId?: PaymentTransaction['id'];
  /** The payment's secret at the processor. */
  secret?: string;
  /** The payment may go through, and nobody can be asked about it: `secret` was deleted when the user signed out. */
  isUntraceable?: boolean;
  /** The purchase also switches the automatic top-up on. */
  isAutomatic?: boolean;
  /** Paid from an account: "bought" then means that the debit has begun. */
  isDebit?: boolean;
  /** The user pays on a page of their bank, which may take any time. */
  isAtTheirBank?: boolean;
  /** The app was closed during the request, which the backend may still be working on. */
  isCutOff?: boolean;
}

/** The outcome of a purchase or payment. "over": it was not made, and can't go through any more. */
export type PurchaseEnd = 'bought' | 'over' | 'open';

/** Null ends the purchase without telling the user. */
export type PurchaseChange = Partial<Purchase> | null;

const isAt =
  (...stages: PurchaseStage[]) =>
  (purchase: Purchase | null): boolean =>
    purchase !== null && stages.includes(purchase.stage);

/** Something is under way, so no other purchase may begin. */
export const isRunning = isAt('looking', 'sending', 'atBank', 'waiting', 'cancelling');
/** The user has to answer their bank, or has just done so. */
export const isAsked = isAt('offered', 'atBank', 'waiting', 'cancelling');
/** The backend will tell the outcome. */
export const isAwaited = isAt('offered', 'waiting', 'unknown');
export const isEnded = isAt('bought', 'failed');
/** Only a new credit in the wallet can show the outcome: the backend and the processor have no id for the payment. */
export const isOnlyInWallet = (purchase: Purchase | null): purchase is Purchase =>
  purchase?.stage === 'unknown' && !purchase.transactionId && !purchase.secret && !purchase.isUntraceable;
/** Whether the same press may succeed next time: the price couldn't be read, or the user wasn't asked. */
export const isWorthAnotherPress = ({ stage, known, transactionId }: Purchase): boolean =>
  transactionId ? stage === 'failed' || stage === 'unknown' : stage === 'failed' && !known;
const isJustConfirmed = isAt('atBank', 'waiting');
const isGivenUp = isAt('looking', 'cancelling', 'unknown');

/** The change after the payment was read; `undefined` while it is still open. */
export const afterReading = (purchase: Purchase, transaction: PaymentTransaction): PurchaseChange | undefined => {
  const status = statusOf(transaction);
  if (status === PaymentTransactionStatusEnum.Pending) return undefined;
  const isBought = status === PaymentTransactionStatusEnum.Finalized;
  if (isGivenUp(purchase) && !isBought) return null;
  return isBought ? { stage: 'bought', isNews: !isJustConfirmed(purchase) } : { stage: 'failed', isNews: true };
};

/** The change once the payment waits for the user. If the bank asks nothing, only the backend is awaited. */
export const afterDemand = (transaction: PaymentTransaction): PurchaseChange => ({
  stage: requiresSCA(transaction) ? 'offered' : 'waiting',
  transactionId: transaction.id,
});

const isPurchase = (kept: unknown): kept is Purchase =>
  isRecord(kept) && typeof kept.id === 'string' && typeof kept.at === 'number';

/** The purchase that was kept on the phone, after a restart: nothing is under way for it now. */
export const afterRestart = (kept: unknown): Purchase | null => {
  const wasSent =
    isPurchase(kept) && (kept.isUntraceable || (kept.known ?? kept.transactionId ?? kept.secret) !== undefined);
  return wasSent
    ? { ...kept, stage: 'unknown', isNews: false, isCutOff: kept.isCutOff ?? kept.stage === 'sending' }
    : null;
};
