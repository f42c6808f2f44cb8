/*
 * Connects the pure explanations of failed starts and ends to live data: settings, payment
 * methods, wallet, profile and language. The hooks gather the facts on each render and pass them
 * on as plain values, so an explanation follows the data while the error stays the same. The rules
 * themselves are in the functions called here.
 */
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector } from '@/app/state/hooks';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { usePaymentMethods } from '@/features/payments/data/methods/usePaymentMethods';
import { useGetTopUpStatusQuery } from '@/features/payments/data/wallet/TopUpEndpoints';
import { topUpOffers } from '@/features/payments/data/wallet/walletRules';
import { useProfileStatuses } from '@/features/profile/data/useProfileStatuses';

import type { SessionEndError, SessionStartError } from '../sessionErrors';
import { explainEndError } from './explainEndError';
import { type ExplainedStartError, explainStartError } from './explainStartError';
import { profileVerificationKey } from './profileVerificationKey';

/** A text that says what keeps the user's profile from charging. */
const useProfileVerificationErrors = (): string | undefined => {
  const { t } = useTranslation();
  // What remains beside the profile's fields is the progress that profileVerificationKey compares
  // with them.
  const { profileFields, ...status } = useProfileStatuses();
  const key = profileVerificationKey(profileFields, status);
  return key && t(key);
};

/** Explains a failed start. The way out changes as soon as the user has completed the profile or filled the wallet. */
export const useStartSessionErrors = (error: SessionStartError | undefined): ExplainedStartError | undefined => {
  const { t } = useTranslation();
  const { paymentSettings } = usePaymentMethods();
  // Unlike `data`, `currentData` is empty while the query is skipped, so an answer from before a
  // sign-out no longer counts.
  const { currentData: topUpStatus } = useGetTopUpStatusQuery(undefined, {
    skip: !useAppSelector(selectIsAuthenticated),
  });
  const { hasPackages, externalPage } = topUpOffers(topUpStatus, paymentSettings?.paymentProcessor);
  // A missing setting counts as no wallet, and then no top-up is offered, whatever packages or
  // page exist.
  const hasWallet = Boolean(useSettings().features?.payments?.isBalanceEnabled);
  const profileMessage = useProfileVerificationErrors();
  // The error is tested only here, after all hooks have run, because React needs the same hooks in
  // the same order on every render.
  return (
    error &&
    explainStartError(error, {
      t,
      hasPaymentProcessor: Boolean(paymentSettings?.paymentProcessor?.type),
      isTopUpEnabled: hasWallet && Boolean(hasPackages || externalPage),
      profileMessage,
    })
  );
};

export const useEndSessionErrors = (error: SessionEndError | undefined): { errorMessage: string } | undefined =>
  explainEndError(error, useTranslation().t);
