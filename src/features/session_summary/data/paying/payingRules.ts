import { WALLET_TYPES } from '@/app/brand/platformConstants';
import {
  type ChargingSession,
  PaymentProcessorTypeEnum,
  PaymentStatusEnum,
  type PaymentTransaction,
  StopReasonEnum,
} from '@/backend_client';
import { isSessionAwaitingStartOfBankTransfer } from '@/features/active_session/data';
import { paymentRoadOf, type ProcessorType, requiresSCA } from '@/features/payments/data';
import type { SessionMethod } from '@/features/payments/data/methods/getSessionMethod';

type Choice = Pick<SessionMethod, 'paymentId' | 'bankTransferType'>;

/** What about a finished session is still to be settled with its user. */
export const openMatterOf = (
  session: ChargingSession | undefined,
  { isSessionLoading, hasJustEnded }: { isSessionLoading?: boolean; hasJustEnded: boolean },
): 'stoppedForBalance' | 'awaitsTransfer' | 'unpaid' | undefined => {
  if (!session || session.isProcessingBankTransfer) return undefined;
  const { paymentStatus, stopReason } = session;
  if (paymentStatus === PaymentStatusEnum.Paid) {
    return hasJustEnded && stopReason === StopReasonEnum.BalanceExceeded ? 'stoppedForBalance' : undefined;
  }
  if (isSessionAwaitingStartOfBankTransfer(session)) return 'awaitsTransfer';
  const isOwed = paymentStatus === PaymentStatusEnum.Failed || paymentStatus === PaymentStatusEnum.PartiallyPaid;
  return isOwed && !isSessionLoading ? 'unpaid' : undefined;
};

/** How the chosen method pays. A bank that waits on a page of its own is answered there, without a new payment. */
export const choosePayRoad = (
  choice: Choice,
  processor: ProcessorType | undefined,
  waiting: PaymentTransaction | null | undefined,
): 'pse' | 'sepa' | 'bankPage' | 'cardOrWallet' => {
  const road = paymentRoadOf(choice);
  if (road === 'pse' || road === 'sepa') return road;
  return processor !== PaymentProcessorTypeEnum.Stripe && requiresSCA(waiting) ? 'bankPage' : 'cardOrWallet';
};

/** It was started with the phone's wallet, which has yet to pay it. */
export const awaitsWallet = (session: ChargingSession | undefined): boolean =>
  session?.paymentMethodType === 'wallet' &&
  session.paymentStatus === PaymentStatusEnum.Pending &&
  WALLET_TYPES.some((wallet) => wallet === session.scaPendingTransaction?.walletType);
