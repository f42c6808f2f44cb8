/*
 * Checks the operator's rules against the user's progress and returns the first lack in a fixed
 * order: incomplete profile, unverified email, unverified phone. A user who lacks several things
 * is told of one at a time.
 */
import type { TextKey } from '@/app/localisation/TextKey';
import { LimitChargingWhenProfileIncompleteEnum, type ProfileFields } from '@/backend_client';
import type { ProfileProgress } from '@/features/profile/data/verificationStatus';

/** The key of the text that says what the profile lacks for public charging; `undefined` when it lacks nothing. */
export const profileVerificationKey = (
  profileFields: ProfileFields | undefined,
  { hasProfileCompleted, hasEmailVerified, hasPhoneVerified }: ProfileProgress,
): TextKey | undefined => {
  const limit = profileFields?.fields.limitChargingWhenProfileIncomplete;
  // Another limit skips only this check, not the two flags below: 'home_charging_only' with an
  // unverified email still gives the email key.
  const limitsPublicCharging =
    limit === LimitChargingWhenProfileIncompleteEnum.PublicChargingOnly ||
    limit === LimitChargingWhenProfileIncompleteEnum.AllCharging;
  if (limitsPublicCharging && !hasProfileCompleted) return 'verify:cannot-start-charging.incomplete';
  const flags = profileFields?.flags;
  if (flags?.no_service_if_email_not_verified && !hasEmailVerified)
    return 'verify:cannot-start-charging.email-not-verified';
  if (flags?.no_service_if_phone_not_verified && !hasPhoneVerified)
    return 'verify:cannot-start-charging.phone-not-verified';
  return undefined;
};
