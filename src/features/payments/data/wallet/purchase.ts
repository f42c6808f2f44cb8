import { isRecord } from '@/app/cache/isRecord';
import { type PaymentTransaction, PaymentTransactionStatusEnum, type TopUpPackage } from '@/backend_client';

import { requiresSCA, statusOf } from '../processor/transactionRules';

export type PurchaseStage =
  /** Its price is read again, or what became of an earlier one. */
  | 'looking'
  /** The request is on its way, or its lost answer is looked for. */
  | 'sending'
  /** The user is to confirm it. */
  | 'offered'
  /** The user is being asked, in a sheet or on a page. */
  | 'atBank'
  /** The backend has yet to tell what the bank said. */
  | 'waiting'
  | 'cancelling'
  /** Nobody is at it any more, and it may have come through all the same. */
  | 'unknown'
  | 'bought'
  | 'failed';

/** One purchase of credit for the wallet. Whoever wants to know how it stands reads it here. */
export interface Purchase {
  id: string;
  stage: PurchaseStage;
  /** When it came to its stage. */
  at: number;
  /** The user has yet to hear of its stage. */
  isNews?: boolean;
  /** Missing where a message from the bank has led to its payment. */
  topUpId?: TopUpPackage['id'];
  /** Marks of the wallet's latest movements before it: a credit that isn't among them may be its own. */
  known?: number[];
  /** Its payment, as the backend names it. */
  transactionId?: PaymentTransaction['id'];
  /** Its payment, as the processor names it. */
  secret?: string;
  /** It switches the automatic top-up on as well. */
  isAutomatic?: boolean;
  /** Paid from an account: "bought" then means that the debit has begun. */
  isDebit?: boolean;
  /** Its user pays on a page of their bank, for as long as they like. */
  isAtTheirBank?: boolean;
  /** The app was closed while it was being sent: the backend may still be at it. */
  isCutOff?: boolean;
}

/** What became of it, or of its payment. "over": it can't come through any more. */
export type PurchaseEnd = 'bought' | 'over' | 'open';

/** Null: it is over, and nobody is to hear of it. */
export type PurchaseChange = Partial<Purchase> | null;

const isAt =
  (...stages: PurchaseStage[]) =>
  (purchase: Purchase | null): boolean =>
    purchase !== null && stages.includes(purchase.stage);

/** Somebody is at it, and no other begins. */
export const isRunning = isAt('looking', 'sending', 'atBank', 'waiting', 'cancelling');
/** The question of the user's bank is open. */
export const isAsked = isAt('offered', 'atBank', 'waiting', 'cancelling');
/** The backend is to tell how it ends. */
export const isAwaited = isAt('offered', 'waiting', 'unknown');
export const isEnded = isAt('bought', 'failed');
/** Neither backend nor processor can be asked about it: its credit alone tells. */
export const isOnlyInWallet = (purchase: Purchase | null): purchase is Purchase =>
  purchase?.stage === 'unknown' && !purchase.transactionId && !purchase.secret;
/** Nobody has refused it: its price wasn't known, or its user wasn't asked. The same press may do better. */
export const isWorthAnotherPress = ({ stage, known, transactionId }: Purchase): boolean =>
  transactionId ? stage === 'failed' || stage === 'unknown' : stage === 'failed' && !known;
const isJustConfirmed = isAt('atBank', 'waiting');
const isGivenUp = isAt('looking', 'cancelling', 'unknown');

/** Once its payment was read. Nothing: that is still open. */
export const afterReading = (purchase: Purchase, transaction: PaymentTransaction): PurchaseChange | undefined => {
  const status = statusOf(transaction);
  if (status === PaymentTransactionStatusEnum.Pending) return undefined;
  const isBought = status === PaymentTransactionStatusEnum.Finalized;
  if (isGivenUp(purchase) && !isBought) return null;
  return isBought ? { stage: 'bought', isNews: !isJustConfirmed(purchase) } : { stage: 'failed', isNews: true };
};

/** Once it is known to wait for its user. Where the bank asks nothing, there is nothing to confirm either. */
export const afterDemand = (transaction: PaymentTransaction): PurchaseChange => ({
  stage: requiresSCA(transaction) ? 'offered' : 'waiting',
  transactionId: transaction.id,
});

const isPurchase = (kept: unknown): kept is Purchase =>
  isRecord(kept) && typeof kept.id === 'string' && typeof kept.at === 'number';

/** As it was kept on the phone: nobody is at it now. */
export const afterRestart = (kept: unknown): Purchase | null => {
  const wasSent = isPurchase(kept) && (kept.known ?? kept.transactionId ?? kept.secret) !== undefined;
  return wasSent
    ? { ...kept, stage: 'unknown', isNews: false, isCutOff: kept.isCutOff ?? kept.stage === 'sending' }
    : null;
};
