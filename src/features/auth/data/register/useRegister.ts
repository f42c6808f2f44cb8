import { useCallback, useRef, useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppDispatch } from '@/app/state/hooks';
import { useUpgrade } from '@/app/upgrade/useUpgrade';
import { type AuthToken, LoginGrantTypeEnum } from '@/backend_client';
import { TypePostSignUp } from '@/features/account/data/profile/paymentMethodNeed';
import { useShouldShowPostSignUpFlow } from '@/features/account/data/profile/useShouldShowPostSignUpFlow';

import { useRegisterMutation } from '../AuthEndpoints';
import { useFirstReads } from '../login/useFirstReads';
import { AuthenticationService } from '../state/AuthenticationService';
import { AuthStorage } from '../state/AuthStorage';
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
  const made = useRef<Registration & { token: AuthToken | null }>(null);

  const register = useCallback(
    async (registration: Registration): Promise<void> => {
      const obtainToken = async (account: Registration) => {
        const { email, password, token } = made.current ?? {};
        if (!token || email !== account.email || password !== account.password) {
          await createAccount(account).unwrap();
        } else {
          AuthenticationService.setAuthenticated(token, dispatch, LoginGrantTypeEnum.Password);
          AuthStorage.setIsAdHoc(false);
        }
      };
      const wayBack = AuthenticationService.wayBack();
      // Only this form keeps it, for the next press.
      const dropToken = () => {
        made.current = { ...registration, token: AuthenticationService.getAuthToken() };
        dispatch(wayBack);
      };
      setHasFailed(false);
      setIsLoading(true);
      await registerUser(registration, {
        ...reads,
        dispatch,
        obtainToken,
        dropToken,
        decidePostSignUpSteps: (...user) => checkShouldShowPostSignUpFlow(true, ...user, TypePostSignUp.Register),
        checkForUpgrade,
      }).catch(() => setHasFailed(true));
      setIsLoading(false);
    },
    [checkForUpgrade, checkShouldShowPostSignUpFlow, createAccount, dispatch, reads],
  );

  return { register, error: error ?? (hasFailed ? { message: t('login:login-link-error') } : undefined), isLoading };
};
