import { differenceInDays } from 'date-fns/differenceInDays';

import {
  type BalanceHistoryEntry,
  OperationTypeEnum,
  type PaymentProcessorSettings,
  type TopUpStatus,
} from '@/backend_client';
import type { VerificationStatus } from '@/features/profile/data/verificationStatus';
import { plainZero } from '@/shared/formatting/plainZero';

import { supportsBankTransferType } from '../processor/processorRules';

/** The kinds of top-up that the balance screen offers. */
export const topUpOffers = (
  status: TopUpStatus | undefined,
  processor: PaymentProcessorSettings | null | undefined,
) => ({
  hasPackages: Boolean(status?.topUpEnabled),
  externalPage: (status?.topUpExternalEnabled && status.externalBalanceTopUpUrl) || undefined,
  // A PSE transfer can't be made without the user. But an automatic top-up that is on can be seen, and switched off.
  hasAutoTopUp:
    Boolean(status?.autoTopUpEnabled) &&
    (Boolean(status?.autoTopUpPackage) || !supportsBankTransferType(processor, 'pse')),
});

/** Whether the balance is already so low that switching the automatic top-up on buys its package at once. */
export const isBalanceInsufficient = (
  balance: number | undefined,
  threshold: TopUpStatus['autoTopUpThreshHold'],
): boolean => balance !== undefined && Boolean(threshold) && balance <= Number(threshold);

/** Why the user may not top up yet. */
export const verificationNotice = ({ hasEmailVerified, hasPhoneVerified }: VerificationStatus) => {
  if (hasEmailVerified) return hasPhoneVerified ? undefined : 'top-up-package:alerts.phone_must_be_verified';
  return hasPhoneVerified
    ? 'top-up-package:alerts.email_must_be_verified'
    : 'top-up-package:alerts.email_phone_must_be_verified';
};

/** Writes a debit with exactly one minus, even if its amount already has one. An amount of 0 has none. */
export const formatAmount = ({ operationType }: Pick<BalanceHistoryEntry, 'operationType'>, amount: string): string =>
  operationType === OperationTypeEnum.Debit ? plainZero(`-${amount.replaceAll('-', '')}`) : `+${amount}`;

export const isNearExpiry = (expiryDate: string, now: Date): boolean =>
  Math.abs(differenceInDays(new Date(expiryDate), now)) <= 5;
