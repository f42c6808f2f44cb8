import { useAppDispatch } from '@/app/state/hooks';
import { ConfirmScaWebViewState, setConfirmScaWebViewState } from '@/features/payments/data/paymentSlice';
import { HeaderTitleBack } from '@/shared/headers/HeaderTitleBack';

import type { StackHeaderProps } from '../stack_builder/StackRoutes';

/** Going back gives up the payment that waits for the user's confirmation. */
export const HeaderForConfirmScaWebView = ({ navigation, ...header }: StackHeaderProps) => {
  const dispatch = useAppDispatch();
  const cancel = () => {
    dispatch(setConfirmScaWebViewState(ConfirmScaWebViewState.PAYMENT_CANCELLED));
    navigation.goBack();
  };
  return <HeaderTitleBack {...header} onBackPress={cancel} />;
};
