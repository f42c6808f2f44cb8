import type { AppDispatch } from '@/app/state/AppDispatch';
import type { PaymentMethod, Profile, ProfileFields, TermConsentMap } from '@/backend_client';

import { setPushNotificationProviderFields } from '../login/pushNotificationProvider';
import { resetTermConsent, setIsAdHoc, setIsAuthenticated } from '../state/authenticationSlice';

export interface Registration {
  email: string;
  password: string;
  /** Absent when the operator has no terms. */
  terms?: TermConsentMap;
}

/** Every read goes to the server and fails by throwing. */
export interface RegisterSteps {
  dispatch: AppDispatch;
  obtainToken: (registration: Registration) => Promise<unknown>;
  /** Fails when the user leaves before they are in. */
  givenUp: Promise<never>;
  /** Puts back what was held before `obtainToken`. */
  dropToken: () => void;
  readTerms: () => Promise<unknown>;
  readProfile: () => Promise<Profile>;
  readProfileFields: () => Promise<ProfileFields>;
  readPaymentMethods: () => Promise<PaymentMethod[]>;
  decidePostSignUpSteps: (profile: Profile, fields: ProfileFields, methods: PaymentMethod[]) => void;
  checkForUpgrade: () => Promise<void>;
}

/** Once the user has left, nothing more is asked: without their token it would be refused. */
const readUser = async ({ givenUp, ...steps }: RegisterSteps) => {
  await Promise.race([steps.readTerms(), givenUp]);
  const user = Promise.all([steps.readProfile(), steps.readProfileFields(), steps.readPaymentMethods()]);
  return Promise.race([user, givenUp]);
};

/** Throws what went wrong. Who is registered but didn't come in keeps no token: skipping on, they would use it unawares. */
export const registerUser = async (registration: Registration, steps: RegisterSteps): Promise<void> => {
  const { dispatch } = steps;
  await Promise.race([steps.obtainToken(registration), steps.givenUp]);
  const [profile, fields, methods] = await readUser(steps).catch((error: unknown) => {
    steps.dropToken();
    throw error;
  });
  steps.decidePostSignUpSteps(profile, fields, methods);
  dispatch(setIsAdHoc(false));
  dispatch(setIsAuthenticated(true));
  dispatch(resetTermConsent());
  // At once: after a wait the user may have left again.
  setPushNotificationProviderFields({ userId: profile.id, email: profile.email });
  await steps.checkForUpgrade();
};
