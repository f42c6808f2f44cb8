import type { Occasion } from '@/app/first_reads/firstReads';
import type { AppDispatch } from '@/app/state/AppDispatch';
import type { TermConsentMap } from '@/backend_client';
import type { KnownUser } from '@/features/profile/data/selectKnownUser';

import { setPushNotificationProviderFields } from '../login/pushNotificationProvider';
import { resetTermConsent, setIsAdHoc, setIsAuthenticated } from '../state/authenticationSlice';

export interface Registration {
  email: string;
  password: string;
  /** Absent when the operator has no terms. */
  terms?: TermConsentMap;
}

export interface RegisterSteps {
  dispatch: AppDispatch;
  obtainToken: (registration: Registration) => Promise<unknown>;
  /** Rejects when the user leaves the screen before they are signed in. */
  givenUp: Promise<never>;
  /** Puts back the token that was there before `obtainToken`: a guest's, or none. */
  dropToken: () => void;
  /** Reads from the server what the occasion needs; throws if that fails, and returns what is known of the user. */
  read: (occasion: Occasion) => Promise<KnownUser>;
  decidePostSignUpSteps: (user: KnownUser) => void;
  checkForUpgrade: () => Promise<void>;
}

/** Stops once the user has left: their token is gone, so further reads would be refused. */
const readUser = async ({ read, givenUp }: RegisterSteps) => {
  await Promise.race([read('token'), givenUp]);
  return Promise.race([read('signUp'), givenUp]);
};

/**
 * Throws what went wrong. If a read fails after the registration, the token goes: else a user who then goes on as a
 * guest would use the account unawares.
 */
export const registerUser = async (registration: Registration, steps: RegisterSteps): Promise<void> => {
  const { dispatch } = steps;
  await Promise.race([steps.obtainToken(registration), steps.givenUp]);
  const user = await readUser(steps).catch((error: unknown) => {
    steps.dropToken();
    throw error;
  });
  steps.decidePostSignUpSteps(user);
  dispatch(setIsAdHoc(false));
  dispatch(setIsAuthenticated(true));
  dispatch(resetTermConsent());
  // Before the upgrade check, as the user may have left again after it.
  if (user.profile) setPushNotificationProviderFields({ userId: user.profile.id, email: user.profile.email });
  await steps.checkForUpgrade();
};
