/*
 * Joins the profile, the operator's fields and the list of countries into one set of statuses for
 * components. Both queries are skipped while nobody is signed in, and the statuses are computed
 * anew on each render from whatever has arrived.
 */
import { useAppSelector } from '@/app/state/hooks';
import type { Profile, ProfileFields } from '@/backend_client';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { useSettings } from '@/features/operator_settings/data/useSettings';

import { checkIfProfileCompleted } from './checkIfProfileCompleted';
import { useGetProfileFieldsQuery, useGetProfileQuery } from './ProfileEndpoints';
import { type ProfileProgress, verificationStatus } from './verificationStatus';

export interface ProfileStatuses extends ProfileProgress {
  profile?: Profile;
  profileFields?: ProfileFields;
  /**
   * Covers the request for the profile only. The fields may still be on their way when it turns
   * false, and until both are there `hasProfileCompleted` is true.
   */
  isProfileFetching: boolean;
}

/** What the operator still wants of the signed-in user's profile. */
export const useProfileStatuses = (): ProfileStatuses => {
  const skip = !useAppSelector(selectIsAuthenticated);
  const { currentData: profile, isFetching: isProfileFetching } = useGetProfileQuery(undefined, { skip });
  const { currentData: profileFields } = useGetProfileFieldsQuery(undefined, { skip });
  const { countryList } = useSettings();
  return {
    profile,
    profileFields,
    isProfileFetching,
    hasProfileCompleted: checkIfProfileCompleted(profile, profileFields, countryList),
    ...verificationStatus(profile, profileFields),
  };
};
