import {
  type ChargingSession,
  type PaymentMethod,
  PaymentProcessorTypeEnum,
  PaymentStatusEnum,
  type PaymentTransaction,
  type SessionId,
  StopReasonEnum,
} from '@/backend_client';
import { isSessionUnderWay } from '@/features/active_session/data/ongoing/sessionStage';
import { isSessionAwaitingStartOfBankTransfer } from '@/features/active_session/data/rules/sessionRules';
import type { SessionMethod } from '@/features/payments/data/methods/getSessionMethod';
import { paymentRoadOf } from '@/features/payments/data/methods/paymentRoadOf';
import { WALLET_TYPES } from '@/features/payments/data/methods/waysToPay';
import type { ProcessorType } from '@/features/payments/data/processor/processorRules';
import { hasWalletSCAtransaction, isPending, requiresSCA } from '@/features/payments/data/processor/transactionRules';
import type { WalletBalance } from '@/features/payments/data/wallet/walletBalance';

type Choice = Pick<SessionMethod, 'paymentId' | 'bankTransferType'>;

/** The name of all work that pays a session, on any screen, so that only one payment runs. */
export const payingOf = (sessionId: SessionId | undefined): string => `pay session ${sessionId}`;

/** Whether the bank waits for the user's answer, even if the session says that its payment is under way. */
export const awaitsBank = ({ scaPendingTransaction: waiting, amountDue }: ChargingSession): boolean =>
  requiresSCA(waiting) && !hasWalletSCAtransaction(waiting) && Number(amountDue) > 0;

/** Whether a payment has failed, and something is still due. */
export const hasFailedToPay = ({ paymentStatus, amountDue }: ChargingSession): boolean =>
  (paymentStatus === PaymentStatusEnum.Failed || paymentStatus === PaymentStatusEnum.PartiallyPaid) &&
  Number.parseFloat(String(amountDue)) !== 0;

/** What still has to be settled with the user about a finished session. */
export const openMatterOf = (
  session: ChargingSession | undefined,
  { isSessionLoading, hasJustEnded }: { isSessionLoading?: boolean; hasJustEnded: boolean },
): 'stoppedForBalance' | 'awaitsTransfer' | 'unpaid' | undefined => {
  if (!session || isSessionUnderWay(session) || session.isProcessingBankTransfer) return undefined;
  const { paymentStatus, stopReason } = session;
  if (paymentStatus === PaymentStatusEnum.Paid) {
    return hasJustEnded && stopReason === StopReasonEnum.BalanceExceeded ? 'stoppedForBalance' : undefined;
  }
  if (isSessionAwaitingStartOfBankTransfer(session)) return 'awaitsTransfer';
  // After the wallet's yes, the money only has to be taken: another try would pay a second time.
  const isWalletToAnswer = awaitsWallet(session) && isPending(session.scaPendingTransaction);
  const isOpen = hasFailedToPay(session) || awaitsBank(session) || isWalletToAnswer;
  return isOpen && !isSessionLoading ? 'unpaid' : undefined;
};

/**
 * The payment that the bank asks about, as long as its method can pay. If that is gone, as a deleted card is, the user
 * chooses another for a new payment.
 */
export const waitingFor = (
  {
    scaPendingTransaction: waiting,
    paymentMethodId,
  }: Pick<ChargingSession, 'scaPendingTransaction' | 'paymentMethodId'>,
  { paymentId, paymentMethods }: Choice & { paymentMethods?: readonly PaymentMethod[] },
): PaymentTransaction | undefined => {
  if (!waiting || !paymentMethods) return waiting ?? undefined;
  const { walletType, paymentMethod } = waiting;
  // The backend may no longer name a card that was deleted.
  const payer = walletType ? 'wallet' : (paymentMethod?.id ?? paymentMethodId);
  return paymentId && payer === paymentId ? waiting : undefined;
};

/** How the chosen method pays. If a bank's page already waits for an answer, it opens without a new payment. */
export const choosePayRoad = (
  choice: Choice,
  processor: ProcessorType | undefined,
  waiting: PaymentTransaction | null | undefined,
): 'pse' | 'sepa' | 'bankPage' | 'cardOrWallet' => {
  const road = paymentRoadOf(choice);
  if (road === 'pse' || road === 'sepa') return road;
  return processor !== PaymentProcessorTypeEnum.Stripe && requiresSCA(waiting) ? 'bankPage' : 'cardOrWallet';
};

/** Whether the session was started with the phone's wallet, which still has to pay it. */
export const awaitsWallet = (session: ChargingSession | undefined): boolean =>
  session?.paymentMethodType === 'wallet' &&
  session.paymentStatus === PaymentStatusEnum.Pending &&
  Number(session.amountDue) > 0 &&
  WALLET_TYPES.some((wallet) => wallet === session.scaPendingTransaction?.walletType);

/** Whether the balance can pay. Only the backend can convert another currency, so there any balance may try. */
export const canBalancePay = (
  { amountDue, currencyId }: Pick<ChargingSession, 'amountDue' | 'currencyId'>,
  balance: Pick<WalletBalance, 'amount' | 'currencyId'>,
): boolean => (balance.currencyId === currencyId ? balance.amount >= Number(amountDue) : balance.amount > 0);
