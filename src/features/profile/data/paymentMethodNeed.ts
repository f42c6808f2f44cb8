import { BillingSettingsStrategyEnum, type PaymentMethod, type Profile, type ProfileFields } from '@/backend_client';

import { mustVerifyEmail, mustVerifyPhone, type VerificationStatus, verificationStatus } from './verificationStatus';

/** `Register`: right after signing up. `Usage`: after signing in and at each start. */
export const TypePostSignUp = Object.freeze({ Register: 'register', Usage: 'usage' } as const);
export type TypePostSignUp = (typeof TypePostSignUp)[keyof typeof TypePostSignUp];

const canUseServiceWithoutCard = (strategy: BillingSettingsStrategyEnum | undefined): boolean =>
  strategy === BillingSettingsStrategyEnum.MinimumBalance || strategy === BillingSettingsStrategyEnum.NoRequirement;

/** Whether the user must add a payment method; false while it isn't known which ones they have. */
export const checkIfRequirePaymentMethod = (
  paymentMethods: readonly PaymentMethod[] | undefined,
  isBalanceEnabled: boolean,
  strategy: BillingSettingsStrategyEnum | undefined,
): boolean => !(isBalanceEnabled && canUseServiceWithoutCard(strategy)) && paymentMethods?.length === 0;

/** Right after signing up nothing is confirmed yet, so any address that must be confirmed stands in the way. */
const checkCanAddPaymentMethodAfterRegister = (
  fields: ProfileFields['fields'] | undefined,
  flags: ProfileFields['flags'],
): boolean =>
  !(flags?.no_payment_if_email_not_verified && mustVerifyEmail(fields)) &&
  !(flags?.no_payment_if_phone_not_verified && mustVerifyPhone(fields));

export const checkCanAddPaymentMethod = (
  flags: ProfileFields['flags'],
  isProfileCompleted: boolean,
  { hasEmailVerified, hasPhoneVerified }: VerificationStatus,
): boolean =>
  !(flags?.no_payment_if_profile_incomplete && !isProfileCompleted) &&
  !(flags?.no_payment_if_email_not_verified && !hasEmailVerified) &&
  !(flags?.no_payment_if_phone_not_verified && !hasPhoneVerified);

/** Whether the operator lets the user add a payment method now. */
export const checkIsAbleToAddPaymentMethod = (
  profile: Profile | undefined,
  profileFields: ProfileFields | undefined,
  type: TypePostSignUp,
  isProfileCompleted: boolean,
): boolean =>
  type === TypePostSignUp.Register
    ? checkCanAddPaymentMethodAfterRegister(profileFields?.fields, profileFields?.flags)
    : checkCanAddPaymentMethod(profileFields?.flags, isProfileCompleted, verificationStatus(profile, profileFields));
