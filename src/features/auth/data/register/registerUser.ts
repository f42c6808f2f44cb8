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
  /** Fails when the user leaves before they are in. */
  givenUp: Promise<never>;
  /** Puts back what was held before `obtainToken`. */
  dropToken: () => void;
  /** Goes to the server, fails by throwing, and tells what is known of the user then. */
  read: (occasion: Occasion) => Promise<KnownUser>;
  decidePostSignUpSteps: (user: KnownUser) => void;
  checkForUpgrade: () => Promise<void>;
}

/** Once the user has left, nothing more is asked: without their token it would be refused. */
const readUser = async ({ read, givenUp }: RegisterSteps) => {
  await Promise.race([read('token'), givenUp]);
  return Promise.race([read('signUp'), givenUp]);
};

/** Throws what went wrong. Who is registered but didn't come in keeps no token: skipping on, they would use it unawares. */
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
  // At once: after a wait the user may have left again.
  if (user.profile) setPushNotificationProviderFields({ userId: user.profile.id, email: user.profile.email });
  await steps.checkForUpgrade();
};
