import { AppStack } from '../stack/AppStack';
import { SectionHeader } from '../stack/SectionHeader';
import type { StackRoutes } from '../stack/StackRoutes';
import { TitleHeader } from '../stack/TitleHeader';
import { addingPaymentMethod } from './payingRoutes';

const routes: StackRoutes = {
  RfId: {},
  RfIdSetupInstructions: {},
  ScanQR: {},
  ReadRfIdTag: { header: TitleHeader },
  CompleteRfIdTagSetup: { header: TitleHeader },
  RfIdManualCreate: {},
  EditRfIdTag: {},
  ...addingPaymentMethod,
  PaymentSessionMethods: { closes: true },
  ProfileVerify: { presentation: 'modal', closes: true },
};

export const RfIdStackComponent = () => <AppStack routes={routes} header={SectionHeader} />;
