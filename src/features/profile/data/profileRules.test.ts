/*
 * Checks the rules for completeness, verification, payment methods and the resulting steps as
 * tables of cases, calling the plain functions directly without a store or rendered components.
 * The first three tables test one rule each, and the last runs them together through
 * `postSignUpSteps`. Each row starts from a nearly empty profile and adds just the fields it is
 * about.
 */
import { ScreenName } from '@/app/routes/ScreenName';
import type { Country, PaymentMethod, PaymentSettings, Profile, ProfileFields } from '@/backend_client';

import { checkIfProfileCompleted } from './checkIfProfileCompleted';
import { checkIfRequirePaymentMethod, TypePostSignUp } from './paymentMethodNeed';
import { postSignUpSteps } from './postSignUpSteps';
import { verificationStatus } from './verificationStatus';

/**
 * One country with states and one without; 'XX' in the table below is deliberately in neither
 * entry.
 */
const countries: Country[] = [
  { key: 'DE', label: 'Germany', states: [{ key: 'BE', label: 'Berlin' }] },
  { key: 'MT', label: 'Malta', states: [] },
];

// A required state is forgiven only if the country is found and its list of states is empty: MT
// passes, DE has one state and fails, and XX isn't found, so its state stays required. The entry
// `limitChargingWhenProfileIncomplete` has no value in the profile, yet the row passes because
// 'all_charging' isn't one of the types that demand one.
test.each<[string, ProfileFields['fields'], Partial<Profile>, boolean]>([
  ['a required field is empty', { city: 'required' }, { city: '' }, false],
  ['an enabled field is empty', { city: 'enabled' }, {}, true],
  ['a field to be verified is empty', { phone: 'verified_unique' }, {}, false],
  ['all is filled', { city: 'required', limitChargingWhenProfileIncomplete: 'all_charging' }, { city: 'Berlin' }, true],
  ['the country has no states', { state: 'required' }, { country: 'MT' }, true],
  ['the country has states', { state: 'required' }, { country: 'DE' }, false],
  ['the country is unknown', { state: 'required' }, { country: 'XX' }, false],
])('profile completed: %s', (_, fields, profile, isCompleted) =>
  expect(checkIfProfileCompleted({ id: 1, ...profile }, { fields }, countries)).toBe(isCompleted),
);

// Email and phone differ here: with no date of verification, 'verified_unique' leaves the phone
// unverified but not the email.
test.each<[ProfileFields['fields'], Partial<Profile>, [email: boolean, phone: boolean]]>([
  [{ email: 'verified', phone: 'verified' }, {}, [false, false]],
  [{ email: 'verified_unique', phone: 'verified_unique' }, {}, [true, false]],
  [{ email: 'verified', phone: 'required' }, { email_verified_at: '2026-01-01' }, [true, true]],
])('fields %j, profile %j: verified %j', (fields, profile, [hasEmailVerified, hasPhoneVerified]) =>
  expect(verificationStatus({ id: 1, ...profile }, { fields })).toEqual({ hasEmailVerified, hasPhoneVerified }),
);

const card = { id: 1 } as PaymentMethod;

// A balance lifts the need only together with a strategy that allows it, so an enabled balance
// with 'bill_after_session' still gives true. An undefined list gives false, since only a known,
// empty one counts as having none.
test.each<[string, PaymentMethod[] | undefined, boolean, PaymentSettings['strategy'], boolean]>([
  ['none yet', [], false, 'bill_after_session', true],
  ['none yet, a balance may pay', [], true, 'minimum_balance', false],
  ['none yet, a balance exists but sessions are billed', [], true, 'bill_after_session', true],
  ['has one', [card], false, 'bill_after_session', false],
  ['not known', undefined, false, 'bill_after_session', false],
])('payment method required: %s', (_, methods, isBalanceEnabled, strategy, isRequired) =>
  expect(checkIfRequirePaymentMethod(methods, isBalanceEnabled, strategy)).toBe(isRequired),
);

const { AddPartner, UserDetails, PaymentsStack } = ScreenName;
const { Register, Usage } = TypePostSignUp;

/**
 * Whatever a case leaves out is filled in by the test: `Usage`, no fields, one card and a
 * processor. An omitted `paymentMethods` therefore means that the user has a card, not that the
 * methods are unknown.
 */
interface Case {
  type?: TypePostSignUp;
  profile?: Partial<Profile>;
  fields?: ProfileFields['fields'];
  flags?: ProfileFields['flags'];
  paymentMethods?: PaymentMethod[];
  hasNoProcessor?: true;
}

const askedForPartner: Case = { flags: { allow_user_to_add_partner: true }, profile: { partnerIds: [] } };
const incomplete: Case = { fields: { city: 'required' } };
const emailFirst: Case = { fields: { email: 'verified' }, flags: { no_payment_if_email_not_verified: true } };
const unverified = { email: 'anna@charge.demo' };

// The last three rows share the same flag and an empty list of methods. In `Usage` the date of
// verification turns null into the payment screen; in `Register` that same date is ignored,
// because the field's type alone blocks the step, and the result is null again.
test.each<[string, Case, ScreenName[] | null]>([
  ['nothing', {}, null],
  ['a partner', askedForPartner, [AddPartner]],
  ['everything', { ...askedForPartner, ...incomplete, paymentMethods: [] }, [AddPartner, UserDetails, PaymentsStack]],
  ['a payment method, without a processor to add it by', { paymentMethods: [], hasNoProcessor: true }, []],
  ['a payment method, after verifying', { ...emailFirst, profile: unverified, paymentMethods: [] }, null],
  [
    'a payment method, already verified',
    { ...emailFirst, profile: { ...unverified, email_verified_at: '2026-01-01' }, paymentMethods: [] },
    [PaymentsStack],
  ],
  [
    'a payment method, just registered',
    { ...emailFirst, profile: { ...unverified, email_verified_at: '2026-01-01' }, paymentMethods: [], type: Register },
    null,
  ],
])(
  'still owed: %s',
  (_, { type = Usage, profile, fields = {}, flags, paymentMethods = [card], hasNoProcessor }, steps) =>
    expect(
      postSignUpSteps(
        { type, profile: { id: 1, ...profile }, profileFields: { fields, flags }, paymentMethods },
        { settings: {}, paymentSettings: hasNoProcessor ? {} : { paymentProcessor: { type: 'Worldline' } } },
      ),
    ).toEqual(steps),
);
