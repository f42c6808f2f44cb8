import type { LanguageTag } from '@/backend_client';

interface Languages {
  /** Of the signed-in user's profile. */
  userLanguage?: LanguageTag | null;
  /** The operator's. */
  defaultLanguage?: LanguageTag;
  enabledLanguages?: readonly LanguageTag[];
  /** As the app speaks it on this device. */
  storedLanguage: string | null;
}

/**
 * The language of the profile, where the app should change to it at its start. One that the operator doesn't offer
 * would be replaced by the default at once, only to be adopted again at the next start.
 */
export const languageToAdopt = (languages: Languages): LanguageTag | undefined => {
  const { userLanguage, defaultLanguage, enabledLanguages, storedLanguage } = languages;
  if (!userLanguage || !defaultLanguage || userLanguage === defaultLanguage) return undefined;
  if (userLanguage === storedLanguage || !enabledLanguages?.includes(userLanguage)) return undefined;
  return userLanguage;
};
