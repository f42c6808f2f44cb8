import { isMember, PaymentTransactionStatusEnum, type PaymentTransaction, WalletTypeEnum } from '@/backend_client';

import { APPLE_PAY, GOOGLE_PAY, WALLET_TYPES } from '../methods/waysToPay';

/** The user's bank still wants to hear that it is them. */
export const requiresSCA = (transaction?: PaymentTransaction | null): boolean =>
  Object.keys(transaction?.scaMeta ?? {}).length > 0;

/**
 * What can't be read, and a status that only a newer backend knows, count as still open: whoever is told of a failure
 * pays again.
 */
export const statusOf = (transaction: PaymentTransaction | undefined): PaymentTransactionStatusEnum =>
  isMember(PaymentTransactionStatusEnum, transaction?.status)
    ? transaction.status
    : PaymentTransactionStatusEnum.Pending;

/** Waits for the phone's wallet. */
export const hasWalletSCAtransaction = (transaction?: PaymentTransaction | null): boolean =>
  transaction?.status === PaymentTransactionStatusEnum.Pending &&
  WALLET_TYPES.some((wallet) => wallet === transaction.walletType);

const WALLET_NAMES: Partial<Record<WalletTypeEnum, string>> = {
  [WalletTypeEnum.Applepay]: APPLE_PAY,
  [WalletTypeEnum.Googlepay]: GOOGLE_PAY,
};

export const getWalletPaymentName = (wallet: WalletTypeEnum): string => WALLET_NAMES[wallet] ?? wallet;

/** What has to be known of a payment for the bank to ask. Of a transfer, that is its page alone. */
export type ToConfirm = Pick<Partial<PaymentTransaction>, 'id' | 'scaMeta' | 'operatorCountry'>;

/** True once the bank has said yes, false where its page was left. Fails where its sheet was closed or has failed. */
export type AskBank = (payment: ToConfirm) => Promise<boolean>;

/** How often a payment that waits for the bank is asked about. */
export const TRANSACTION_POLL_MS = 2000;
