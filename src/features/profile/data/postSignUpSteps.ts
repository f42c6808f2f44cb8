/*
 * Works out from a user's records and the operator's settings which screens must still be shown.
 * Completeness comes first because whether a payment method may be added can depend on it; the
 * three needs then decide between null, an empty list and a filled one. It neither reads nor
 * changes the store, so callers pass in everything and act on the answer.
 */
import { ScreenName } from '@/app/routes/ScreenName';
import type { GlobalSettings, PaymentMethod, PaymentSettings, Profile, ProfileFields } from '@/backend_client';

import { checkIfProfileCompleted } from './checkIfProfileCompleted';
import { checkIfRequirePaymentMethod, checkIsAbleToAddPaymentMethod, type TypePostSignUp } from './paymentMethodNeed';

export interface SignedInUser {
  profile?: Profile;
  profileFields?: ProfileFields;
  paymentMethods?: readonly PaymentMethod[];
  type: TypePostSignUp;
}

interface Operator {
  settings: Partial<GlobalSettings>;
  paymentSettings?: PaymentSettings;
}

/** The screens that ask for what is missing, in this order. Null if nothing is; empty if no screen can help. */
export const postSignUpSteps = (user: SignedInUser, { settings, paymentSettings }: Operator): ScreenName[] | null => {
  const { profile, profileFields, paymentMethods, type } = user;
  const isCompleted = checkIfProfileCompleted(profile, profileFields, settings.countryList);
  const isBalanceEnabled = Boolean(settings.features?.payments?.isBalanceEnabled);
  const needsPaymentMethod =
    checkIsAbleToAddPaymentMethod(profile, profileFields, type, isCompleted) &&
    checkIfRequirePaymentMethod(paymentMethods, isBalanceEnabled, paymentSettings?.strategy);
  // A profile whose `partnerIds` is absent asks for nothing; the list has to be there and be
  // empty.
  const needsPartner = Boolean(profileFields?.flags?.allow_user_to_add_partner) && profile?.partnerIds?.length === 0;

  if (isCompleted && !needsPaymentMethod && !needsPartner) return null;
  const steps: ScreenName[] = [];
  if (needsPartner) steps.push(ScreenName.AddPartner);
  if (!isCompleted) steps.push(ScreenName.UserDetails);
  // Without a processor type the need stands but adds no screen, so if it is the only need the
  // result is [] rather than null.
  if (needsPaymentMethod && paymentSettings?.paymentProcessor?.type) steps.push(ScreenName.PaymentsStack);
  return steps;
};
