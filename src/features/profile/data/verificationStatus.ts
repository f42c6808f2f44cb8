import { type Profile, type ProfileFields, ProfileFieldTypeEnum } from '@/backend_client';

type FieldTypes = ProfileFields['fields'];

/** A unique e-mail address need not be confirmed, a unique phone number must. */
export const mustVerifyEmail = (fields?: FieldTypes): boolean => fields?.email === ProfileFieldTypeEnum.Verified;
export const mustVerifyPhone = (fields?: FieldTypes): boolean =>
  fields?.phone === ProfileFieldTypeEnum.Verified || fields?.phone === ProfileFieldTypeEnum.VerifiedUnique;

export interface VerificationStatus {
  /** Also true where the operator asks for no confirmation. */
  hasEmailVerified: boolean;
  hasPhoneVerified: boolean;
}

/** What the operator may want of a profile before it can be used. */
export interface ProfileProgress extends VerificationStatus {
  hasProfileCompleted: boolean;
}

export const verificationStatus = (profile?: Profile, profileFields?: ProfileFields): VerificationStatus => ({
  hasEmailVerified: !mustVerifyEmail(profileFields?.fields) || Boolean(profile?.email_verified_at),
  hasPhoneVerified: !mustVerifyPhone(profileFields?.fields) || Boolean(profile?.phone_verified_at),
});
