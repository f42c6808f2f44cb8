import { HeaderTitleBack } from '@/shared/headers/HeaderTitleBack';

import { AppStack } from '../stack_builder/AppStack';
import type { StackHeaderProps, StackRoutes } from '../stack_builder/StackRoutes';
import { useBackToMenu } from '../stack_builder/useBackToMenu';
import { addingPaymentMethod } from './payingRoutes';
import { useLeavePostSignUpFlow } from './useLeavePostSignUpFlow';

const PaymentsStackTestIDs = Object.freeze({
  BackButton: 'payments-stack-back-button',
  HeaderLabel: 'payments-stack-header-label',
} as const);

/** The stack is a section of the menu, and the last step after a sign-up. */
const PaymentsHeader = ({ closes, ...header }: StackHeaderProps) => {
  const leaveFlow = useLeavePostSignUpFlow();
  const backToMenu = useBackToMenu(header);
  return (
    <HeaderTitleBack
      {...header}
      icon={leaveFlow || closes ? 'x' : undefined}
      onBackPress={leaveFlow ?? backToMenu}
      titleTestId={PaymentsStackTestIDs.HeaderLabel}
      buttonTestId={PaymentsStackTestIDs.BackButton}
    />
  );
};

const routes: StackRoutes = {
  PaymentMethods: {},
  ...addingPaymentMethod,
  ProfileVerify: { presentation: 'modal', closes: true },
};

export const PaymentsStackComponent = () => <AppStack routes={routes} header={PaymentsHeader} />;
