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
  /** As far as they are known before the sign-in. */
  settings: Partial<GlobalSettings>;
  obtainToken: (params: LoginParams) => Promise<unknown>;
  /** Fails when the user leaves before they are in. */
  givenUp: Promise<never>;
  /** Puts back what was held before `obtainToken`. */
  dropToken: () => void;
  checkForUpgrade: () => Promise<void>;
  /** Goes to the server, fails by throwing, and tells what is known of the user then. */
  read: (occasion: Occasion) => Promise<KnownUser>;
  decidePostSignUpSteps: (user: KnownUser) => void;
}

export interface LoginFailure {
  error: unknown;
  /** The user has no token: it was the sign-in itself that failed, nothing after it. */
  isRefused: boolean;
}

/** "busy": another sign-in runs, and this one was not begun. */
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

    // Those of before are nobody's: every one of them would want this user's consent for a moment.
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
    // Else the messages of who has left would go on reaching this device.
    if (profile && !stay.aborted) setPushNotificationProviderFields({ userId: profile.id, email: profile.email });
    return 'done';
  } catch (error) {
    // The next start would open the account of someone who was told that it failed.
    if (!isRefused && !isIn) steps.dropToken();
    if (hasCode(error, AUTH0_USER_CANCELLED_ERROR)) dispatch(setIsAuthenticationSkipped(true));
    return { error, isRefused };
  } finally {
    dispatch(setSsoInProgress(false));
  }
};

const hasCode = (error: unknown, code: string): boolean => isRecord(error) && error.code === code;
