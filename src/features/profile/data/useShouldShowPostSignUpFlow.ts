import { useCallback, useRef } from 'react';

import type { AppThunk } from '@/app/state/AppDispatch';
import { useAppDispatch } from '@/app/state/hooks';
import type { PaymentMethod, Profile, ProfileFields } from '@/backend_client';
import { selectPaymentSettings, selectSettings } from '@/features/operator_settings/data/selectSettings';

import { TypePostSignUp } from './paymentMethodNeed';
import { postSignUpSteps, type SignedInUser } from './postSignUpSteps';
import { setShouldShowPostSignUpFlow, setStepsPostSignUpFlow } from './userSetupSlice';

/** Has the app ask for what the user still owes, by the settings of this moment. */
const decidePostSignUpFlow =
  (user: SignedInUser): AppThunk =>
  (dispatch, getState) => {
    const steps = postSignUpSteps(user, {
      settings: selectSettings(getState()) ?? {},
      paymentSettings: selectPaymentSettings(getState()),
    });
    if (!steps) return;
    dispatch(setStepsPostSignUpFlow(steps));
    dispatch(setShouldShowPostSignUpFlow(steps.length > 0));
  };

/** Each component that uses this hook decides once: the start-up once a run, each sign-in screen for itself. */
export const useShouldShowPostSignUpFlow = () => {
  const dispatch = useAppDispatch();
  const hasDecided = useRef(false);

  const checkShouldShowPostSignUpFlow = useCallback(
    (
      isAuthenticated: boolean,
      profile: Profile | undefined,
      profileFields: ProfileFields | undefined,
      paymentMethods: readonly PaymentMethod[] | undefined,
      type: TypePostSignUp = TypePostSignUp.Usage,
    ) => {
      if (!isAuthenticated || hasDecided.current) return;
      hasDecided.current = true;
      dispatch(decidePostSignUpFlow({ profile, profileFields, paymentMethods, type }));
    },
    [dispatch],
  );
  return { checkShouldShowPostSignUpFlow };
};
