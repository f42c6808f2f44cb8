import { useEffect, useRef } from 'react';

import { api } from '@/app/cache/api';
import { OperatorSetupApiTag, SettingsApiTag, TermsApiTag } from '@/app/cache/tags';
import type { AppThunk } from '@/app/state/AppDispatch';
import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import { selectUserLanguage } from '@/features/app_settings/data/settingsSlice';

/** Asks again for what the backend answers in the user's language. */
export const readTranslatedAgain = (): AppThunk<Promise<void>> => async (dispatch) => {
  // Answers on their way may still be in the old language; the settings themselves may have brought the new one.
  await Promise.all(dispatch(api.util.getRunningQueriesThunk()));
  dispatch(
    api.util.invalidateTags([
      SettingsApiTag.Global,
      SettingsApiTag.Currency,
      TermsApiTag.Terms,
      ...Object.values(OperatorSetupApiTag),
    ]),
  );
};

/** Only for the start-up screen, which stays for the whole run. Its first reads are in the right language already. */
export const useRefetchTranslatableResources = (): void => {
  const dispatch = useAppDispatch();
  const language = useAppSelector(selectUserLanguage);
  const answersLanguage = useRef(language);

  useEffect(() => {
    if (answersLanguage.current === language) return;
    answersLanguage.current = language;
    void dispatch(readTranslatedAgain());
  }, [dispatch, language]);
};
