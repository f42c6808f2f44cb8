import { useCallback, useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppDispatch, useAppStore } from '@/app/state/hooks';
import { useUpgrade } from '@/app/upgrade/useUpgrade';
import { LoginGrantTypeEnum } from '@/backend_client';
import { useShouldShowPostSignUpFlow } from '@/features/account/data/profile/useShouldShowPostSignUpFlow';
import { useSettings } from '@/features/account/data/settings/useSettings';

import { AuthEndpoints } from '../AuthEndpoints';
import type { LoginParams } from '../providers/LoginParams';
import { logIn, type LoginFailure } from './logIn';
import { loginErrorMessage } from './loginErrorMessage';
import { useFirstReads } from './useFirstReads';

/** The one road into an account. `login` tells whether the user came all the way; it never fails otherwise. */
export const useLogin = () => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const { t } = useTranslation();
  const settings = useSettings();
  const reads = useFirstReads();
  const { checkForUpgrade } = useUpgrade();
  const { checkShouldShowPostSignUpFlow } = useShouldShowPostSignUpFlow();
  const [isLoading, setIsLoading] = useState(false);
  const [failure, setFailure] = useState<LoginFailure | null>(null);

  const login = useCallback(
    async (params: LoginParams): Promise<boolean> => {
      const obtainToken = ({ loginType = LoginGrantTypeEnum.Password, ...others }: LoginParams) =>
        dispatch(AuthEndpoints.endpoints.login.initiate({ ...others, loginType }, { track: false })).unwrap();
      setFailure(null);
      setIsLoading(true);
      const outcome = await logIn(params, {
        ...reads,
        dispatch,
        getState: () => store.getState(),
        settings,
        obtainToken,
        checkForUpgrade,
        decidePostSignUpSteps: (...user) => checkShouldShowPostSignUpFlow(true, ...user),
      });
      // The one that was there first says when the loading ends.
      if (outcome === 'busy') return false;
      setIsLoading(false);
      if (outcome !== 'done') setFailure(outcome);
      return outcome === 'done';
    },
    [checkForUpgrade, checkShouldShowPostSignUpFlow, dispatch, reads, settings, store],
  );

  return {
    login,
    isLoading,
    hasError: failure !== null,
    error: failure && { message: loginErrorMessage(failure, t) },
    reset: useCallback(() => setFailure(null), []),
  };
};
