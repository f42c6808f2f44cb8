import { useCallback, useState } from 'react';

import { readForUser } from '@/app/first_reads/readForUser';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppDispatch, useAppStore } from '@/app/state/hooks';
import { useUpgrade } from '@/app/upgrade/useUpgrade';
import { LoginGrantTypeEnum } from '@/backend_client';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { useShouldShowPostSignUpFlow } from '@/features/profile/data/useShouldShowPostSignUpFlow';

import { AuthEndpoints } from '../AuthEndpoints';
import type { LoginParams } from '../providers/LoginParams';
import { AuthenticationService } from '../state/AuthenticationService';
import { endLoginLink, endLoginLinkIfUsed } from './endLoginLink';
import { logIn, type LoginFailure, type LoginOutcome } from './logIn';
import { isWrongEntry, loginErrorMessage } from './loginErrorMessage';
import { useGivingUp } from './useGivingUp';

/** Whether the user got a token, even if something failed after it. */
const wasTaken = (outcome: LoginOutcome): boolean =>
  outcome === 'done' || (typeof outcome === 'object' && !outcome.isRefused);

/** Every sign-in goes through this hook. `login` tells whether the user is in, and never throws. */
export const useLogin = () => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const { t } = useTranslation();
  const settings = useSettings();
  const { checkForUpgrade } = useUpgrade();
  const { checkShouldShowPostSignUpFlow } = useShouldShowPostSignUpFlow();
  // A number, as a second run may be refused, and so end, before the first.
  const [runs, setRuns] = useState(0);
  const [failure, setFailure] = useState<LoginFailure | null>(null);
  const { begin, giveUp } = useGivingUp();

  const login = useCallback(
    async (params: LoginParams): Promise<boolean> => {
      const obtainToken = ({ loginType = LoginGrantTypeEnum.Password, ...others }: LoginParams) =>
        dispatch(AuthEndpoints.endpoints.login.initiate({ ...others, loginType }, { track: false })).unwrap();
      const run = begin();
      if (!run) return false;
      setFailure(null);
      setRuns((count) => count + 1);
      const wayBack = AuthenticationService.wayBack();
      const outcome = await logIn(params, {
        dispatch,
        getState: () => store.getState(),
        settings,
        obtainToken,
        givenUp: run.givenUp,
        dropToken: () => dispatch(wayBack),
        checkForUpgrade,
        read: (occasion) => dispatch(readForUser(occasion)),
        decidePostSignUpSteps: ({ profile, profileFields, paymentMethods }) =>
          checkShouldShowPostSignUpFlow(true, profile, profileFields, paymentMethods),
      });
      run.end();
      if (params.loginLinkCode && wasTaken(outcome)) dispatch(endLoginLink);
      else if (params.loginLinkCode && outcome !== 'busy') void dispatch(endLoginLinkIfUsed());
      setRuns((count) => count - 1);
      if (typeof outcome === 'object' && !run.isGivenUp()) setFailure(outcome);
      return outcome === 'done';
    },
    [begin, checkForUpgrade, checkShouldShowPostSignUpFlow, dispatch, settings, store],
  );

  return {
    login,
    isLoading: runs > 0,
    hasError: failure !== null,
    /** Whether the entered password or code was wrong. */
    isWrong: failure !== null && isWrongEntry(failure),
    error: failure && { message: loginErrorMessage(failure, t) },
    reset: useCallback(() => setFailure(null), []),
    /** For a screen that stays below the next one. Going back from a screen ends its sign-in without this. */
    giveUp,
  };
};
