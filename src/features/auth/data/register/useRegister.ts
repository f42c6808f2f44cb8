import { useCallback, useRef, useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppDispatch } from '@/app/state/hooks';
import { useUpgrade } from '@/app/upgrade/useUpgrade';
import { TypePostSignUp } from '@/features/account/data/profile/paymentMethodNeed';
import { useShouldShowPostSignUpFlow } from '@/features/account/data/profile/useShouldShowPostSignUpFlow';

import { useRegisterMutation } from '../AuthEndpoints';
import { useFirstReads } from '../login/useFirstReads';
import { AuthenticationService } from '../state/AuthenticationService';
import { registerUser, type Registration } from './registerUser';

/** `error` is the backend's refusal of the new account, or says that the way into it broke off: another try goes on from there. */
export const useRegister = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const reads = useFirstReads();
  const { checkForUpgrade } = useUpgrade();
  const { checkShouldShowPostSignUpFlow } = useShouldShowPostSignUpFlow();
  const [createAccount, { error }] = useRegisterMutation();
  const [isLoading, setIsLoading] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const made = useRef<Registration>(null);

  const register = useCallback(
    async (registration: Registration): Promise<void> => {
      const obtainToken = async (account: Registration) => {
        const isMade = made.current?.email === account.email && made.current.password === account.password;
        if (isMade && AuthenticationService.getAuthToken()) return;
        await createAccount(account).unwrap();
        made.current = account;
      };
      setHasFailed(false);
      setIsLoading(true);
      await registerUser(registration, {
        ...reads,
        dispatch,
        obtainToken,
        decidePostSignUpSteps: (...user) => checkShouldShowPostSignUpFlow(true, ...user, TypePostSignUp.Register),
        checkForUpgrade,
      }).catch(() => setHasFailed(true));
      setIsLoading(false);
    },
    [checkForUpgrade, checkShouldShowPostSignUpFlow, createAccount, dispatch, reads],
  );

  return { register, error: error ?? (hasFailed ? { message: t('login:login-link-error') } : undefined), isLoading };
};
