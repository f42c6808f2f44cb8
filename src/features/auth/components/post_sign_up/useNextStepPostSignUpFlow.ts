import { CommonActions } from '@react-navigation/native';

import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppDispatch, useAppStore } from '@/app/state/hooks';
import { resetPostSignUpFlow, selectStatePostSignUpFlow, setStepIndexPostSignUpFlow } from '@/features/account/data';

/** Leads on to what the user has yet to do after signing in; from the last step into the app. */
export const useNextStepPostSignUpFlow = () => {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();

  const nextStepPostSignUpFlow = () => {
    const { stepsPostSignUpFlow: steps, stepIndexPostSignUpFlow: index } = selectStatePostSignUpFlow(store.getState());
    const next = steps[index + 1];
    if (!next) return void dispatch(resetPostSignUpFlow());
    navigation.dispatch(CommonActions.navigate(next));
    dispatch(setStepIndexPostSignUpFlow(index + 1));
  };
  return { nextStepPostSignUpFlow };
};
