import { AppStack } from '../stack_builder/AppStack';
import { SectionHeader } from '../stack_builder/SectionHeader';
import type { StackRoutes } from '../stack_builder/StackRoutes';
import { addingPaymentMethod, confirmingPayment } from './payingRoutes';

const routes: StackRoutes = {
  ChargingHistory: {},
  SessionSummary: {},
  ChangeSessionPaymentMethod: { presentation: 'modal', closes: 'unlessCard' },
  PersonalCharginSessionSummary: {},
  TopUpBalance: {},
  SelectTopUpPaymentMethods: { presentation: 'modal', closes: true },
  UserInvoice: {},
  TermsOfService: { title: 'accept-terms-of-use:title', presentation: 'modal' },
  ProfileVerify: { presentation: 'modal', closes: true },
  PaymentSessionMethods: {},
  ...confirmingPayment,
  PayWithPseBankTransfer: {},
  PayWithSepaBankTransfer: { presentation: 'modal', closes: 'unlessCard' },
  PaymentSessionCards: {},
  ...addingPaymentMethod,
};

export const ChargingHistoryStackComponent = () => <AppStack routes={routes} header={SectionHeader} />;
