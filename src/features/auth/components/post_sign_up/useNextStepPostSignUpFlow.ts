import { CommonActions, NavigationRouteContext } from '@react-navigation/core';
import { use } from 'react';

import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppDispatch, useAppStore } from '@/app/state/hooks';
import {
  resetPostSignUpFlow,
  selectStatePostSignUpFlow,
  setStepIndexPostSignUpFlow,
} from '@/features/profile/data/userSetupSlice';

/** Leads on to what the user has yet to do after signing in; from the last step into the app. */
export const useNextStepPostSignUpFlow = () => {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const screen = use(NavigationRouteContext)?.name;

  const nextStepPostSignUpFlow = () => {
    const { stepsPostSignUpFlow: steps } = selectStatePostSignUpFlow(store.getState());
    // Found by the screen, as the user may have gone back. A screen that is no step itself belongs to the last one.
    const index = steps.findIndex((step) => step === screen);
    const next = index === -1 ? undefined : steps[index + 1];
    if (!next) return void dispatch(resetPostSignUpFlow());
    navigation.dispatch(CommonActions.navigate(next));
    dispatch(setStepIndexPostSignUpFlow(index + 1));
  };
  return { nextStepPostSignUpFlow };
};
