import { useTranslation } from '@/app/localisation/useTranslation';
import { useAuthNavigation } from '@/app/routes/useAppNavigation';
import { useVisit } from '@/shared/visit/useVisit';

import { useProfileExistsMutation } from '../../data/AuthEndpoints';
import { hasNoAnswer } from '../../data/login/hasNoAnswer';

/**
 * Asks whether the address has an account, and opens the sign-in or the sign-up. If the backend refuses to tell, it is
 * the sign-up. Without a network nothing opens, as neither could be finished.
 */
export const useContinueWithEmail = () => {
  const { t } = useTranslation();
  const navigation = useAuthNavigation();
  const [askProfileExists, { isError, isLoading }] = useProfileExistsMutation();

  const { act } = useVisit();
  const continueWithEmail = (email: string) =>
    act(async (visit) => {
      const { data: hasAccount, error } = await askProfileExists({ email });
      if (!hasNoAnswer(error) && visit.isHere()) navigation.navigate(hasAccount ? 'WelcomeBack' : 'SignUp', { email });
    });

  return { continueWithEmail, isError, isLoading, error: isError ? { message: t('message:error.error') } : null };
};
