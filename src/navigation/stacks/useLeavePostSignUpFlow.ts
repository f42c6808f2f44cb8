import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import { resetPostSignUpFlow, selectShouldShowPostSignUpFlow } from '@/features/profile/data/userSetupSlice';

/** Ends the steps after a sign-up, however many remain. Undefined while those steps aren't shown. */
export const useLeavePostSignUpFlow = (): (() => void) | undefined => {
  const dispatch = useAppDispatch();
  const isInFlow = useAppSelector(selectShouldShowPostSignUpFlow);
  return isInFlow ? () => dispatch(resetPostSignUpFlow()) : undefined;
};
