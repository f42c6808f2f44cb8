import type { Country, Profile, ProfileFields } from '@/backend_client';

import { isFieldRequired } from './isFieldRequired';

const hasNoStates = (country: string | null | undefined, countries: readonly Country[] | undefined): boolean =>
  countries?.find(({ key }) => key === country)?.states.length === 0;

/** Whether every field that the operator wants is filled; nothing is missing until both records are known. */
export const checkIfProfileCompleted = (
  profile: Profile | undefined,
  profileFields: ProfileFields | undefined,
  countryList: readonly Country[] | undefined,
): boolean => {
  if (!profile || !profileFields) return true;
  // Operators may add fields of their own.
  const values: Readonly<Record<string, unknown>> = { ...profile };
  return Object.entries(profileFields.fields).every(
    ([name, type]) =>
      !isFieldRequired(type) || values[name] || (name === 'state' && hasNoStates(profile.country, countryList)),
  );
};
