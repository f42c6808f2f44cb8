import { AppStack } from '../stack_builder/AppStack';
import type { StackRoutes } from '../stack_builder/StackRoutes';
import { TabHeader } from '../stack_builder/TabHeader';
import { addingPaymentMethod, confirmingPayment } from './payingRoutes';
import { PersonalChargingConfigurationsStackComponent } from './PersonalChargingConfigurationsStackComponent';
import { PersonalChargingSharedAccessStackComponent } from './PersonalChargingSharedAccessStackComponent';

const routes: StackRoutes = {
  PersonalCharging: { header: false },
  ProfileVerify: { presentation: 'modal', closes: true },
  PricesPrognosis: { presentation: 'containedModal', closes: true },
  ScanQR: {},
  VerifyPin: {},
  PersonalCharginSessionSummary: {},
  PersonalChargingSMARTConfiguration: {},
  PaymentSessionMethods: {},
  ChangeSessionPaymentMethod: { presentation: 'modal', closes: true },
  PaymentSessionCards: {},
  TopUpBalance: {},
  SelectTopUpPaymentMethods: { presentation: 'modal', closes: true },
  UserInvoice: {},
  ...addingPaymentMethod,
  ...confirmingPayment,
  SelectPaymentForSubscription: { presentation: 'modal' },
  TermsOfService: { title: 'accept-terms-of-use:title', presentation: 'modal' },
  PersonalChargingConfigurationsStack: { navigator: PersonalChargingConfigurationsStackComponent, header: false },
  PersonalChargingSecurityEvents: {},
  PersonalChargingFirmwareUpdate: {},
  BankDetailsForm: { presentation: 'modal' },
  PersonalChargingSharedAccessStack: { navigator: PersonalChargingSharedAccessStackComponent, header: false },
  EmbeddedWebApp: { header: false },
  PayWithPseBankTransfer: {},
  PayWithSepaBankTransfer: { presentation: 'modal', closes: true },
};

/** The tab of the chargers at home. */
export const PersonalChargingStackComponent = () => <AppStack routes={routes} header={TabHeader} />;
