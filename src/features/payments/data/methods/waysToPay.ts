import { WalletTypeEnum } from '@/backend_client';
import { isIOS } from '@/platform/device/operatingSystem';

export const APPLE_PAY = 'Apple Pay';
export const GOOGLE_PAY = 'Google Pay';

/** The wallet of this device's own platform. */
export const PLATFORM_TITLE = isIOS ? APPLE_PAY : GOOGLE_PAY;
export const WALLET_TYPE = isIOS ? WalletTypeEnum.Applepay : WalletTypeEnum.Googlepay;
export const WALLET_TYPES = [WalletTypeEnum.Applepay, WalletTypeEnum.Googlepay] as const;

// These stand in place of a method's id, for ways to pay that have none.
export const BALANCE = 'balance';
export const BANK_TRANSFER = 'bank_transfer';
export const PLATFORM = 'platform';
