import type { Translate } from '@/app/localisation/texts';
import { FailureReasonEnum, type SessionId } from '@/backend_client';

import type { SessionStartError } from '../sessionErrors';

/** What the driver reads of a start that failed, and the one way out that may be offered. */
export interface ExplainedStartError {
  errorMessage?: string;
  shouldShowTopUpButton: boolean;
  shouldShowUnpaidSessionButton: boolean;
  shouldVerifyProfile: boolean;
  shouldAddPaymentMethod: boolean;
  /** The session to pay first. */
  sessionId?: SessionId;
  isPreAuthFailure: boolean;
  /** In the bank's words, of a pre-authorisation that failed. */
  failureReason?: string;
}

export interface StartSituation {
  t: Translate;
  hasPaymentProcessor: boolean;
  isTopUpEnabled: boolean;
  /** What the profile lacks for charging, in words. */
  profileMessage?: string;
}

type Explain = (error: SessionStartError, situation: StartSituation) => Partial<ExplainedStartError>;

/** The same statuses also tell that the bank did not hold the amount. */
const orPreAuthFailure =
  (explain: Explain): Explain =>
  (error, situation) =>
    error.errorType === FailureReasonEnum.PreAuthorizationFailed
      ? { errorMessage: error.message, isPreAuthFailure: true, failureReason: error.message }
      : explain(error, situation);

const inItsWords: Explain = ({ message }) => ({ errorMessage: message });
const cannotStart: Explain = (_, { t }) => ({ errorMessage: t('session:start.failure') });
const wrongMethod: Explain = (_, { t }) => ({
  errorMessage: t('session:start.payment-method-cannot-be-used-location'),
});

const byStatus: Partial<Record<number, Explain>> = {
  402: ({ sessionId }, { t }) => ({
    errorMessage: t('session:start.unpaid-session-failure'),
    shouldShowUnpaidSessionButton: true,
    sessionId,
  }),
  403: ({ message }, { hasPaymentProcessor, isTopUpEnabled }) => ({
    errorMessage: message,
    shouldShowTopUpButton: hasPaymentProcessor && isTopUpEnabled,
  }),
  404: cannotStart,
  405: orPreAuthFailure(wrongMethod),
  406: orPreAuthFailure(cannotStart),
  407: wrongMethod,
  408: (_, { t }) => ({ errorMessage: t('session:start.access_is_restricted') }),
  409: (_, { t }) => ({ errorMessage: t('session:start.concurrent-session-failure') }),
  412: inItsWords,
  413: inItsWords,
  418: (_, { t, hasPaymentProcessor }) => ({
    errorMessage: hasPaymentProcessor
      ? t('session:start.add-payment-method-to-start-charging')
      : t('session:start.warnings.no-payment-processor'),
    shouldAddPaymentMethod: hasPaymentProcessor,
  }),
  425: (_, { t, profileMessage }) => ({
    errorMessage: profileMessage ?? t('session:start.account_verification_not_complete'),
    shouldVerifyProfile: true,
  }),
};

export const explainStartError = (error: SessionStartError, situation: StartSituation): ExplainedStartError => {
  const explained = byStatus[error.status ?? 0]?.(error, situation);
  return {
    shouldShowTopUpButton: false,
    shouldShowUnpaidSessionButton: false,
    shouldVerifyProfile: false,
    shouldAddPaymentMethod: false,
    isPreAuthFailure: false,
    ...explained,
    errorMessage: explained?.errorMessage || situation.t('session:start.unable-to-start-charging'),
  };
};
