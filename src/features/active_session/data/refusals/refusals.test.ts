/*
 * Runs the three pure functions for refusals through tables of cases, without an app or a store.
 * Each table pairs an input with the text key or fields that must come out. Fixtures hold the
 * usual situation, and a row names only what differs from it.
 */
import type { ProfileFields } from '@/backend_client';

import type { SessionStartError } from '../sessionErrors';
import { explainEndError } from './explainEndError';
import { type ExplainedStartError, explainStartError, type StartSituation } from './explainStartError';
import { profileVerificationKey } from './profileVerificationKey';

/**
 * Returns the key itself, so the expectations don't depend on a language or on the wording of a
 * text.
 */
const t = (key: string) => key;
/**
 * Everything is available here, so a row has to switch off the processor or the top-up to see a
 * button disappear.
 */
const situation: StartSituation = { t, hasPaymentProcessor: true, isTopUpEnabled: true };
/**
 * The flags of a result without any way out. Adding them to each expectation makes a test fail if
 * a button appears that its row doesn't name.
 */
const nothingElse = {
  shouldShowTopUpButton: false,
  shouldShowUnpaidSessionButton: false,
  shouldVerifyProfile: false,
  shouldAddPaymentMethod: false,
  isPreAuthFailure: false,
};

/**
 * `as const` keeps the error type a literal; as a plain string it wouldn't fit the type of the
 * rows.
 */
const declined = { message: 'Card declined', errorType: 'pre_authorization_failed' } as const;
const preAuthFailure = { errorMessage: 'Card declined', failureReason: 'Card declined', isPreAuthFailure: true };
const unpaid = { errorMessage: 'session:start.unpaid-session-failure', shouldShowUnpaidSessionButton: true };
const wrongMethod = { errorMessage: 'session:start.payment-method-cannot-be-used-location' };
const cannotStart = { errorMessage: 'session:start.failure' };
const notVerified = 'session:start.account_verification_not_complete';

// A row holds the error, the fields expected beyond the defaults and, if needed, changes to the
// situation. The same declined error is used with 402, 405 and 406, to show that only the last two
// treat it as a failed pre-authorization.
test.each<[SessionStartError, Partial<ExplainedStartError>, Partial<StartSituation>?]>([
  [
    { status: 402, sessionId: '77' },
    { ...unpaid, sessionId: '77' },
  ],
  [{ status: 402, ...declined }, unpaid],
  [
    { status: 403, message: 'Too low' },
    { errorMessage: 'Too low', shouldShowTopUpButton: true },
  ],
  [{ status: 403, message: 'Too low' }, { errorMessage: 'Too low' }, { hasPaymentProcessor: false }],
  [{ status: 403 }, { errorMessage: 'session:start.unable-to-start-charging' }, { isTopUpEnabled: false }],
  [{ status: 404, message: 'No' }, cannotStart],
  [{ status: 405, ...declined }, preAuthFailure],
  [{ status: 405, message: 'No', errorType: 'rejected' }, wrongMethod],
  [{ status: 406, ...declined }, preAuthFailure],
  [{ status: 406, message: 'No' }, cannotStart],
  [{ status: 407 }, wrongMethod],
  [{ status: 408 }, { errorMessage: 'session:start.access_is_restricted' }],
  [{ status: 409 }, { errorMessage: 'session:start.concurrent-session-failure' }],
  [{ status: 412, message: 'Closed today' }, { errorMessage: 'Closed today' }],
  [{ status: 413, message: 'Closed today' }, { errorMessage: 'Closed today' }],
  [
    { status: 418 },
    { errorMessage: 'session:start.add-payment-method-to-start-charging', shouldAddPaymentMethod: true },
  ],
  [{ status: 418 }, { errorMessage: 'session:start.warnings.no-payment-processor' }, { hasPaymentProcessor: false }],
  [{ status: 425 }, { errorMessage: notVerified, shouldVerifyProfile: true }],
  [{ status: 425 }, { errorMessage: 'Verify', shouldVerifyProfile: true }, { profileMessage: 'Verify' }],
  [{ status: 500, message: 'Oops' }, { errorMessage: 'session:start.unable-to-start-charging' }],
  [{}, { errorMessage: 'session:start.unable-to-start-charging' }],
])('a start refused with %j', (error, expected, changes = {}) => {
  // toEqual ignores keys that are undefined. So the 402 row without a session id passes, although
  // the result has a `sessionId` key.
  expect(explainStartError(error, { ...situation, ...changes })).toEqual({ ...nothingElse, ...expected });
});

// The 500 row has a message of its own, to show that an end error never displays it.
test.each([
  [{ status: 406 }, 'session:end.rejected-by-charger'],
  [{ status: 408 }, 'session:end.charger-timeout'],
  [{ status: 500, message: 'Oops' }, 'session:running.failure'],
  [{}, 'session:running.failure'],
  [undefined, undefined],
])('an end refused with %j', (error, expected) => {
  // With no error the whole result is undefined, and the optional chaining turns that into the
  // undefined expected by the last row.
  expect(explainEndError(error, t)?.errorMessage).toBe(expected);
});

/**
 * Nothing is done by default; each row's third value switches on single steps.
 */
const lacking = { hasProfileCompleted: false, hasEmailVerified: false, hasPhoneVerified: false };
const wantsBoth = { no_service_if_email_not_verified: true, no_service_if_phone_not_verified: true };

// Rows with several lacks pin the order of the checks: 'all_charging' with nothing done gives
// 'incomplete', and once the profile is completed it gives 'email-not-verified'.
test.each<[ProfileFields['fields']['limitChargingWhenProfileIncomplete'], ProfileFields['flags'], object, string?]>([
  ['all_charging', wantsBoth, {}, 'incomplete'],
  ['public_charging_only', {}, {}, 'incomplete'],
  ['home_charging_only', wantsBoth, {}, 'email-not-verified'],
  ['disabled', {}, {}],
  ['all_charging', wantsBoth, { hasProfileCompleted: true }, 'email-not-verified'],
  ['disabled', wantsBoth, { hasEmailVerified: true }, 'phone-not-verified'],
  ['disabled', wantsBoth, { hasEmailVerified: true, hasPhoneVerified: true }],
])('a profile under the rule %j with %j, of which %j is done', (limit, flags, done, expected = '') => {
  // The cast allows a record with only the parts that the function reads.
  const profileFields = { fields: { limitChargingWhenProfileIncomplete: limit }, flags } as ProfileFields;
  const key = profileVerificationKey(profileFields, { ...lacking, ...done }) ?? '';
  // An expected '' stays '' through `&&` and matches the undefined key, which became '' above.
  // 'incomplete' grows into 'verify:cannot-start-charging.incomplete'.
  expect(key).toBe(expected && `verify:cannot-start-charging.${expected}`);
});
