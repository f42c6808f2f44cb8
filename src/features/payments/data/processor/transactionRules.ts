import { isMember, PaymentTransactionStatusEnum, type PaymentTransaction, WalletTypeEnum } from '@/backend_client';

import { APPLE_PAY, GOOGLE_PAY, WALLET_TYPES } from '../methods/waysToPay';

/** Whether the user still has to confirm the payment to their bank. */
export const requiresSCA = (transaction?: PaymentTransaction | null): boolean =>
  Object.keys(transaction?.scaMeta ?? {}).length > 0;

/** The payment's status. An unread or unknown status counts as pending: a user who is told of a failure pays again. */
export const statusOf = (transaction: PaymentTransaction | undefined): PaymentTransactionStatusEnum =>
  isMember(PaymentTransactionStatusEnum, transaction?.status)
    ? transaction.status
    : PaymentTransactionStatusEnum.Pending;

export const isPending = (transaction?: PaymentTransaction | null): boolean =>
  transaction?.status === PaymentTransactionStatusEnum.Pending;

/** Whether the payment waits for the phone's wallet. */
export const hasWalletSCAtransaction = (transaction?: PaymentTransaction | null): boolean =>
  isPending(transaction) && WALLET_TYPES.some((wallet) => wallet === transaction?.walletType);

const WALLET_NAMES: Partial<Record<WalletTypeEnum, string>> = {
  [WalletTypeEnum.Applepay]: APPLE_PAY,
  [WalletTypeEnum.Googlepay]: GOOGLE_PAY,
};

export const getWalletPaymentName = (wallet: WalletTypeEnum): string => WALLET_NAMES[wallet] ?? wallet;

/** What the bank's question needs of a payment; for a transfer only the address of the bank's page. */
export type ToConfirm = Pick<Partial<PaymentTransaction>, 'id' | 'scaMeta' | 'operatorCountry'>;

/** Resolves with true after the bank's yes, with false if its page was left. Rejects if its sheet has failed. */
export type AskBank = (payment: ToConfirm) => Promise<boolean>;

/** The time between two questions to the backend about a payment that waits for the bank. */
export const TRANSACTION_POLL_MS = 2000;
