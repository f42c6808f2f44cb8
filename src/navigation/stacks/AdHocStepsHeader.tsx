import { useAppDispatch } from '@/app/state/hooks';
import { AuthenticationService } from '@/features/auth/data';
import { HeaderTitleBack } from '@/shared/headers/HeaderTitleBack';

import type { StackHeaderProps } from '../stack_builder/StackRoutes';

/** Who closes the guest's steps is no guest any more. */
export const AdHocStepsHeader = ({ navigation, ...header }: StackHeaderProps) => {
  const dispatch = useAppDispatch();
  const giveUp = () => {
    dispatch(AuthenticationService.resetAdHocState());
    navigation.goBack();
  };
  return <HeaderTitleBack {...header} icon="x" onBackPress={giveUp} />;
};
