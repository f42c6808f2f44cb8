import { AppStack } from '../stack_builder/AppStack';
import { SectionHeader } from '../stack_builder/SectionHeader';
import type { StackRoutes } from '../stack_builder/StackRoutes';
import { addingPaymentMethod, confirmingPayment } from './payingRoutes';

const routes: StackRoutes = {
  MyBalance: {},
  TopUpBalance: {},
  ...confirmingPayment,
  ExternalTopUpBalance: {},
  SelectTopUpPaymentMethods: { presentation: 'modal', closes: true },
  AutoTopUp: {},
  UserInvoice: {},
  PayWithPseBankTransfer: {},
  PayWithSepaBankTransfer: { presentation: 'modal', closes: true },
  ...addingPaymentMethod,
  TermsOfService: { title: 'accept-terms-of-use:title', presentation: 'modal' },
  ProfileVerify: { presentation: 'modal', closes: true },
};

export const MyBalanceStackComponent = () => <AppStack routes={routes} header={SectionHeader} />;
