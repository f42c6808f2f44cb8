import { useCallback } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAuthNavigation } from '@/app/routes/useAppNavigation';

import { useProfileExistsMutation } from '../AuthEndpoints';
import { hasNoAnswer } from './hasNoAnswer';

/**
 * Asks whether the address has an account, and opens the sign-in or the sign-up for it; the latter also when the backend
 * won't say. Without a network neither could be finished.
 */
export const useContinueWithEmail = () => {
  const { t } = useTranslation();
  const navigation = useAuthNavigation();
  const [askProfileExists, { isError, isLoading }] = useProfileExistsMutation();

  const continueWithEmail = useCallback(
    async (email: string): Promise<void> => {
      const { data: hasAccount, error } = await askProfileExists({ email });
      // Who has gone elsewhere meanwhile isn't fetched back.
      if (!hasNoAnswer(error) && navigation.isFocused())
        navigation.navigate(hasAccount ? 'WelcomeBack' : 'SignUp', { email });
    },
    [askProfileExists, navigation],
  );

  return { continueWithEmail, isError, isLoading, error: isError ? { message: t('message:error.error') } : null };
};
