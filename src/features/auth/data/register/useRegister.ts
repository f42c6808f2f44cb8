import { useCallback, useState } from 'react';

import { useAppDispatch } from '@/app/state/hooks';
import { useUpgrade } from '@/app/upgrade/useUpgrade';
import { TypePostSignUp } from '@/features/account/data/profile/paymentMethodNeed';
import { useShouldShowPostSignUpFlow } from '@/features/account/data/profile/useShouldShowPostSignUpFlow';

import { useRegisterMutation } from '../AuthEndpoints';
import { useFirstReads } from '../login/useFirstReads';
import { registerUser, type Registration } from './registerUser';

/** `error` is the backend's refusal of the new account; what fails after it is not the form's to show. */
export const useRegister = () => {
  const dispatch = useAppDispatch();
  const reads = useFirstReads();
  const { checkForUpgrade } = useUpgrade();
  const { checkShouldShowPostSignUpFlow } = useShouldShowPostSignUpFlow();
  const [createAccount, { error }] = useRegisterMutation();
  const [isLoading, setIsLoading] = useState(false);

  const register = useCallback(
    async (registration: Registration): Promise<void> => {
      setIsLoading(true);
      await registerUser(registration, {
        ...reads,
        dispatch,
        obtainToken: (account) => createAccount(account).unwrap(),
        decidePostSignUpSteps: (...user) => checkShouldShowPostSignUpFlow(true, ...user, TypePostSignUp.Register),
        checkForUpgrade,
      }).catch(() => {});
      setIsLoading(false);
    },
    [checkForUpgrade, checkShouldShowPostSignUpFlow, createAccount, dispatch, reads],
  );

  return { register, error, isLoading };
};
