import { PaymentTransactionStatusEnum, type PaymentTransaction, WalletTypeEnum } from '@/backend_client';

import { APPLE_PAY, GOOGLE_PAY, WALLET_TYPES } from '../methods/waysToPay';

/** The user's bank still wants to hear that it is them. */
export const requiresSCA = (transaction?: PaymentTransaction | null): boolean =>
  Object.keys(transaction?.scaMeta ?? {}).length > 0;

/** Waits for the phone's wallet. */
export const hasWalletSCAtransaction = (transaction?: PaymentTransaction | null): boolean =>
  transaction?.status === PaymentTransactionStatusEnum.Pending &&
  WALLET_TYPES.some((wallet) => wallet === transaction.walletType);

const WALLET_NAMES: Partial<Record<WalletTypeEnum, string>> = {
  [WalletTypeEnum.Applepay]: APPLE_PAY,
  [WalletTypeEnum.Googlepay]: GOOGLE_PAY,
};

export const getWalletPaymentName = (wallet: WalletTypeEnum): string => WALLET_NAMES[wallet] ?? wallet;

/** How often a payment that waits for the bank is asked about. */
export const TRANSACTION_POLL_MS = 2000;
