import { useCallback, useEffect } from 'react';

import type { LanguageTag } from '@/backend_client';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { useUpdateLanguageMutation } from '@/features/profile/data/ProfileEndpoints';

import { UserStorage } from '../UserStorage';
import { languageToAdopt } from './languageToAdopt';

interface Languages {
  /** The language in the signed-in user's profile. */
  userLanguage?: LanguageTag | null;
  /** The operator's default. */
  defaultLanguage?: LanguageTag;
}

/** At its start the app takes over the language that the user chose elsewhere. */
export const useSetUserLanguage = ({ userLanguage, defaultLanguage }: Languages) => {
  const [updateLanguage, { isLoading, isError }] = useUpdateLanguageMutation();
  const enabledLanguages = useSettings().translations?.enabledLanguages;

  const setUserLanguage = useCallback(() => {
    const storedLanguage = UserStorage.getUserLanguage();
    const language = languageToAdopt({ userLanguage, defaultLanguage, enabledLanguages, storedLanguage });
    if (language) void updateLanguage({ language, shouldUpdateServerLanguage: false });
  }, [updateLanguage, userLanguage, defaultLanguage, enabledLanguages]);

  useEffect(setUserLanguage, [setUserLanguage]);

  return { isLoading, isError, setUserLanguage };
};
