import { isRecord } from '@/app/cache/isRecord';
import type { Occasion } from '@/app/first_reads/firstReads';
import type { AppDispatch } from '@/app/state/AppDispatch';
import { resetUserUnAuth } from '@/app/state/globalErrors';
import type { RootState } from '@/app/state/RootState';
import { userStay } from '@/app/state/userStay';
import type { GlobalSettings } from '@/backend_client';
import type { KnownUser } from '@/features/profile/data/selectKnownUser';

import { AUTH0_USER_CANCELLED_ERROR } from '../providers/Auth0Service';
import type { LoginParams } from '../providers/LoginParams';
import {
  selectSsoInProgress,
  setIsAdHoc,
  setIsAuthenticated,
  setIsAuthenticationSkipped,
  setSsoInProgress,
} from '../state/authenticationSlice';
import { setPushNotificationProviderFields } from './pushNotificationProvider';

/** What a sign-in asks of the backend and of other features. */
export interface LoginSteps {
  dispatch: AppDispatch;
  getState: () => RootState;
  /** The operator's settings, as far as they are known before the sign-in. */
  settings: Partial<GlobalSettings>;
  obtainToken: (params: LoginParams) => Promise<unknown>;
  /** Rejects when the user leaves the screen before they are signed in. */
  givenUp: Promise<never>;
  /** Puts back the token that was there before `obtainToken`: a guest's, or none. */
  dropToken: () => void;
  checkForUpgrade: () => Promise<void>;
  /** Reads from the server what the occasion needs; throws if that fails, and returns what is known of the user. */
  read: (occasion: Occasion) => Promise<KnownUser>;
  decidePostSignUpSteps: (user: KnownUser) => void;
}

export interface LoginFailure {
  error: unknown;
  /** Whether the user got no token: the sign-in itself has failed, not a read after it. */
  isRefused: boolean;
}

/** "busy": another sign-in is running, so this one didn't begin. */
export type LoginOutcome = 'done' | 'busy' | LoginFailure;

/** Gets a token and everything that the first screen needs; only then the user counts as signed in. Never throws. */
export const logIn = async (params: LoginParams, steps: LoginSteps): Promise<LoginOutcome> => {
  const { dispatch, getState, settings } = steps;
  dispatch(resetUserUnAuth());
  if (selectSsoInProgress(getState())) return 'busy';
  dispatch(setSsoInProgress(true));
  let isRefused = true;
  let isIn = false;
  try {
    await Promise.race([steps.obtainToken(params), steps.givenUp]);
    isRefused = false;

    // The known terms were read without a user: until they are read again, all of them would ask for consent.
    const terms = steps.read('token').catch(() => {});
    if (settings.features?.personalCharging?.isDefault) steps.read('homeAhead').catch(() => {});
    await Promise.race([steps.checkForUpgrade(), steps.givenUp]);
    const [user] = await Promise.race([Promise.all([steps.read('signIn'), terms]), steps.givenUp]);
    const { profile } = user;
    steps.decidePostSignUpSteps(user);
    dispatch(setIsAdHoc(false));
    dispatch(setIsAuthenticated(true));
    isIn = true;

    const stay = userStay.signal();
    await steps.read('signedIn');
    // A user who has left meanwhile must get no more messages on this device.
    if (profile && !stay.aborted) setPushNotificationProviderFields({ userId: profile.id, email: profile.email });
    return 'done';
  } catch (error) {
    // Else the next start would open the account, though the user was told that the sign-in has failed.
    if (!isRefused && !isIn) steps.dropToken();
    if (hasCode(error, AUTH0_USER_CANCELLED_ERROR)) dispatch(setIsAuthenticationSkipped(true));
    return { error, isRefused };
  } finally {
    dispatch(setSsoInProgress(false));
  }
};

const hasCode = (error: unknown, code: string): boolean => isRecord(error) && error.code === code;
