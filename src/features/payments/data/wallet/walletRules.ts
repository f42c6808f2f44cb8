import { differenceInDays } from 'date-fns/differenceInDays';

import {
  type BalanceHistoryEntry,
  OperationTypeEnum,
  type PaymentProcessorSettings,
  type TopUpPackage,
  type TopUpStatus,
} from '@/backend_client';
import type { VerificationStatus } from '@/features/account/data/profile/verificationStatus';

import { supportsBankTransferType } from '../processor/processorRules';

/** What the balance screen leads to. */
export const topUpOffers = (
  status: TopUpStatus | undefined,
  processor: PaymentProcessorSettings | null | undefined,
) => ({
  hasPackages: Boolean(status?.topUpEnabled),
  externalPage: (status?.topUpExternalEnabled && status.externalBalanceTopUpUrl) || undefined,
  // Nobody can make a PSE transfer in the user's absence.
  hasAutoTopUp: Boolean(status?.autoTopUpEnabled) && !supportsBankTransferType(processor, 'pse'),
});

/** Then switching the automatic top-up on buys its package at once. */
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

/** A debit has exactly one minus, whether its amount came with one or not. */
export const formatAmount = ({ operationType }: Pick<BalanceHistoryEntry, 'operationType'>, amount: string): string =>
  operationType === OperationTypeEnum.Debit ? `-${amount.replaceAll('-', '')}` : `+${amount}`;

export const isNearExpiry = (expiryDate: string, now: Date): boolean =>
  Math.abs(differenceInDays(new Date(expiryDate), now)) <= 5;

/** Whether the latest movements hold a credit of this package that those read before didn't. They have no ids. */
export const isCredited = (
  { price, bonus }: Partial<TopUpPackage>,
  before: readonly BalanceHistoryEntry[],
  latest: readonly BalanceHistoryEntry[],
): boolean => {
  const timeOf = (entry: BalanceHistoryEntry | undefined) => Date.parse(entry?.timestamp ?? '');
  // The bonus may have a row of its own, and sums of decimals are a hair off.
  const fits = (amount = 0) =>
    price === undefined || [price, price + (bonus ?? 0)].some((sum) => Math.abs(sum - amount) < 0.001);
  const isSought = (entry: BalanceHistoryEntry) =>
    entry.operationType === OperationTypeEnum.Credit && fits(entry.amount) && !(timeOf(entry) < timeOf(before[0]));
  return latest.filter(isSought).length > before.filter(isSought).length;
};
