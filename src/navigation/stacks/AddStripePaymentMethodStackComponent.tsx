import { HeaderTitleBack } from '@/shared/headers/HeaderTitleBack';

import { AppStack } from '../stack_builder/AppStack';
import type { StackHeaderProps, StackRoutes } from '../stack_builder/StackRoutes';
import { useLeavePostSignUpFlow } from './useLeavePostSignUpFlow';

const ClosingHeader = ({ navigation, ...header }: StackHeaderProps) => {
  const leaveFlow = useLeavePostSignUpFlow();
  return <HeaderTitleBack {...header} icon="x" onBackPress={leaveFlow ?? (() => navigation.goBack())} />;
};

const routes: StackRoutes = {
  AddStripePaymentMethodChoice: { presentation: 'modal' },
  AddSepaTokenizedBankTransfer: { presentation: 'modal' },
};

/** Adds a payment method where the operator's processor offers several kinds. */
export const AddStripePaymentMethodStackComponent = () => <AppStack routes={routes} header={ClosingHeader} />;
