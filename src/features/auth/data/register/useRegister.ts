/*
 * Registers a new user from a screen and reports progress and failure to it. `registerUser` sets
 * the order of the steps, and this hook supplies them: creating the account, reading the user's
 * data and taking the sign-in back. An account that was made before a later step failed is
 * remembered with its token, so the next press can skip creating it.
 */
import { useCallback, useRef, useState } from 'react';

import { orFindOut } from '@/app/cache/lost_answers/orFindOut';
import { readForUser } from '@/app/first_reads/readForUser';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppDispatch } from '@/app/state/hooks';
import { useUpgrade } from '@/app/upgrade/useUpgrade';
import { type AuthToken, LoginGrantTypeEnum } from '@/backend_client';
import { TypePostSignUp } from '@/features/profile/data/paymentMethodNeed';
import { useShouldShowPostSignUpFlow } from '@/features/profile/data/useShouldShowPostSignUpFlow';

import { AuthEndpoints, useRegisterMutation } from '../AuthEndpoints';
import { useGivingUp } from '../login/useGivingUp';
import { AuthenticationService } from '../state/AuthenticationService';
import { AuthStorage } from '../state/AuthStorage';
import { registerUser, type Registration } from './registerUser';

/** `error`: the new account was refused, or a step after it has failed, and another try goes on from there. */
export const useRegister = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { checkForUpgrade } = useUpgrade();
  const { checkShouldShowPostSignUpFlow } = useShouldShowPostSignUpFlow();
  const [createAccount, { error }] = useRegisterMutation();
  const [isLoading, setIsLoading] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const { begin } = useGivingUp();
  // Empty until a step after the registration has failed. A ref is enough, as nothing on the
  // screen depends on it.
  const made = useRef<Registration & { token: AuthToken | null }>(null);

  const register = useCallback(
    async (registration: Registration): Promise<void> => {
      const run = begin();
      // Without a run nothing is started, and the flags stay with the attempt that set them.
      if (!run) return;
      const { givenUp, end } = run;
      let hasLeft = false;
      // Notes the leaving for the fallback below, and also handles the rejection should nothing
      // else be waiting for it.
      givenUp.catch(() => {
        hasLeft = true;
      });
      /** Signs in when the answer to the registration was lost: another try would say that the address is taken. */
      const comeInUnheard = async (data: Registration) => {
        // Someone who has left must not be signed in by this late fallback.
        if (hasLeft) return undefined;
        const account = { grantType: LoginGrantTypeEnum.Password, loginType: LoginGrantTypeEnum.Password, data };
        return dispatch(AuthEndpoints.endpoints.login.initiate(account, { track: false })).unwrap();
      };
      const obtainToken = async (account: Registration) => {
        const { email, password, token } = made.current ?? {};
        // The kept token fits only the same e-mail and password. If the user corrects either one,
        // a new account is asked for.
        if (!token || email !== account.email || password !== account.password) {
          await orFindOut(createAccount(account).unwrap(), () => comeInUnheard(account));
        } else {
          AuthenticationService.setAuthenticated(token, dispatch, LoginGrantTypeEnum.Password);
          AuthStorage.setIsAdHoc(false);
        }
      };
      const wayBack = AuthenticationService.wayBack();
      // Keeps the token for the next press; nothing else may use it.
      const dropToken = () => {
        // The token has to be read before the dispatch that follows, which takes the sign-in back.
        made.current = { ...registration, token: AuthenticationService.getAuthToken() };
        dispatch(wayBack);
      };
      setHasFailed(false);
      setIsLoading(true);
      // Any rejection ends in the flag, leaving included, so `register` itself resolves either way
      // and the two lines after it run in both cases.
      await registerUser(registration, {
        dispatch,
        obtainToken,
        givenUp,
        dropToken,
        read: (occasion) => dispatch(readForUser(occasion)),
        decidePostSignUpSteps: ({ profile, profileFields, paymentMethods }) =>
          checkShouldShowPostSignUpFlow(true, profile, profileFields, paymentMethods, TypePostSignUp.Register),
        checkForUpgrade,
      }).catch(() => setHasFailed(true));
      end();
      setIsLoading(false);
    },
    [begin, checkForUpgrade, checkShouldShowPostSignUpFlow, createAccount, dispatch],
  );

  // A refused registration sets the flag too, but its own error goes first, as it says more than
  // the general text.
  const failure = error ?? (hasFailed ? { message: t('login:login-link-error') } : undefined);
  // During a new try the failure of the last one is hidden.
  return { register, error: isLoading ? undefined : failure, isLoading };
};
