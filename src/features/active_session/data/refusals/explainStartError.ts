/*
 * Chooses the message and the way out for a refused start by the status of the error. The status
 * picks a small function from a table, and that function returns only the fields it wants to set.
 * explainStartError then lays these over defaults in which every button is off, so a new status
 * needs just one entry in the table.
 */
import type { Translate } from '@/app/localisation/texts';
import { FailureReasonEnum, type SessionId } from '@/backend_client';

import type { SessionStartError } from '../sessionErrors';

/** The explanation of a failed start, and the one way out that the screen may offer. */
export interface ExplainedStartError {
  errorMessage?: string;
  shouldShowTopUpButton: boolean;
  shouldShowUnpaidSessionButton: boolean;
  shouldVerifyProfile: boolean;
  shouldAddPaymentMethod: boolean;
  /** The session to pay first. */
  sessionId?: SessionId;
  isPreAuthFailure: boolean;
  /** Why the bank didn't hold the amount, in its own words. */
  failureReason?: string;
}

export interface StartSituation {
  t: Translate;
  hasPaymentProcessor: boolean;
  isTopUpEnabled: boolean;
  /** A text that says what the profile lacks for charging. */
  profileMessage?: string;
}

type Explain = (error: SessionStartError, situation: StartSituation) => Partial<ExplainedStartError>;

/** These statuses may also mean that the bank did not hold the amount. */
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

/**
 * Only 405 and 406 look at the error type first. A 402 with a failed pre-authorization still leads
 * to the unpaid session.
 */
const byStatus: Partial<Record<number, Explain>> = {
  402: ({ sessionId }, { t }) => ({
    errorMessage: t('session:start.unpaid-session-failure'),
    shouldShowUnpaidSessionButton: true,
    sessionId,
  }),
  // The button needs both a payment processor and a wallet that can be topped up; the message is
  // the same without them.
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
  // The profile's own text goes before the general one, but the way to the profile is offered with
  // either.
  425: (_, { t, profileMessage }) => ({
    errorMessage: profileMessage ?? t('session:start.account_verification_not_complete'),
    shouldVerifyProfile: true,
  }),
};

export const explainStartError = (error: SessionStartError, situation: StartSituation): ExplainedStartError => {
  // A missing status becomes 0, which has no entry. Like an unlisted 500, it leaves `explained`
  // undefined, and spreading undefined adds nothing.
  const explained = byStatus[error.status ?? 0]?.(error, situation);
  // The order counts: the defaults come first so that `explained` can override them, and
  // errorMessage comes last so that a missing or empty message, as in a 403 without one, is
  // replaced by the general text.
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
