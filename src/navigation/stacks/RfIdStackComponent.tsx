import { AppStack } from '../stack_builder/AppStack';
import { SectionHeader } from '../stack_builder/SectionHeader';
import type { StackRoutes } from '../stack_builder/StackRoutes';
import { TitleHeader } from '../stack_builder/TitleHeader';
import { addingPaymentMethod } from './payingRoutes';

const routes: StackRoutes = {
  RfId: {},
  RfIdSetupInstructions: {},
  ScanQR: {},
  ReadRfIdTag: { header: TitleHeader, gestureEnabled: false },
  CompleteRfIdTagSetup: { header: TitleHeader, gestureEnabled: false },
  RfIdManualCreate: {},
  EditRfIdTag: {},
  ...addingPaymentMethod,
  PaymentSessionMethods: { presentation: 'asAsked', closes: true },
  ProfileVerify: { presentation: 'modal', closes: true },
};

export const RfIdStackComponent = () => <AppStack routes={routes} header={SectionHeader} />;
