import type { TermConsentMap } from '@/backend_client';

import type { LoginSteps } from '../login/logIn';
import { setPushNotificationProviderFields } from '../login/pushNotificationProvider';
import { resetTermConsent, setIsAdHoc, setIsAuthenticated } from '../state/authenticationSlice';

export interface Registration {
  email: string;
  password: string;
  /** Absent when the operator has no terms. */
  terms?: TermConsentMap;
}

export interface RegisterSteps extends Omit<LoginSteps, 'getState' | 'settings' | 'obtainToken'> {
  obtainToken: (registration: Registration) => Promise<unknown>;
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
