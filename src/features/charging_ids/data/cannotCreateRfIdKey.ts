import type { TextKey } from '@/app/localisation/TextKey';
import type { ProfileFields } from '@/backend_client';
import type { ProfileProgress } from '@/features/profile/data/verificationStatus';

/** Names the text that says why the user may add no card; nothing when they may. */
export const cannotCreateRfIdKey = (flags: ProfileFields['flags'], profile: ProfileProgress): TextKey | undefined => {
  const lacksEmail = flags?.no_service_if_email_not_verified && !profile.hasEmailVerified;
  const lacksPhone = flags?.no_service_if_phone_not_verified && !profile.hasPhoneVerified;
  if (lacksEmail && lacksPhone) return 'verify:cannot-create-rfid-card.email-and-phone-not-verified';
  if (lacksEmail) return 'verify:cannot-create-rfid-card.email-not-verified';
  if (lacksPhone) return 'verify:cannot-create-rfid-card.phone-not-verified';
  return profile.hasProfileCompleted ? undefined : 'verify:cannot-create-rfid-card.profile-incomplete';
};
