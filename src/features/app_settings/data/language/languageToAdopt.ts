import type { LanguageTag } from '@/backend_client';

interface Languages {
  /** The language in the signed-in user's profile. */
  userLanguage?: LanguageTag | null;
  /** The operator's default. */
  defaultLanguage?: LanguageTag;
  enabledLanguages?: readonly LanguageTag[];
  /** The app's language on this device. */
  storedLanguage: string | null;
}

/**
 * The language of the profile, if the app should change to it at its start. Not one that the operator doesn't offer:
 * the default would replace it at once, and the next start would adopt it again.
 */
export const languageToAdopt = (languages: Languages): LanguageTag | undefined => {
  const { userLanguage, defaultLanguage, enabledLanguages, storedLanguage } = languages;
  if (!userLanguage || !defaultLanguage || userLanguage === defaultLanguage) return undefined;
  if (userLanguage === storedLanguage || !enabledLanguages?.includes(userLanguage)) return undefined;
  return userLanguage;
};
