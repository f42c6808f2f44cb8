import { AppStack } from '../stack_builder/AppStack';
import { HeaderWithBackButton } from '../stack_builder/HeaderWithBackButton';
import type { StackRoutes } from '../stack_builder/StackRoutes';
import { addingPaymentMethod, confirmingPayment } from './payingRoutes';
import { PublicChargingStackNavigationComponent } from './PublicChargingStackNavigationComponent';

const closingSheet = { presentation: 'containedModal', closes: true } as const;

const routes: StackRoutes = {
  PublicChargingDrawer: { navigator: PublicChargingStackNavigationComponent, header: false },
  AddStripePaymentMethodStack: {
    ...addingPaymentMethod.AddStripePaymentMethodStack,
    presentation: 'containedModal',
  },
  AddCardPaymentMethod: { presentation: 'containedModal' },
  TopUpBalance: closingSheet,
  PaymentSessionCards: closingSheet,
  PaymentSessionMethods: { presentation: 'asAsked', closes: true },
  SelectTopUpPaymentMethods: closingSheet,
  ProfileVerify: closingSheet,
  UserInvoice: closingSheet,
  PricesPrognosis: closingSheet,
  EmbeddedWebApp: { header: false },
  SessionSummary: {},
  ...confirmingPayment,
  ChangeSessionPaymentMethod: closingSheet,
  AdHocChargingSteps: closingSheet,
  CrossOperatorTerms: closingSheet,
  TermsOfService: closingSheet,
  PayWithPseBankTransfer: { closes: true },
  PayWithSepaBankTransfer: closingSheet,
};

/** The map tab: the map and the start screen, and above them what starting and paying need. */
export const PublicChargingMainStackNavigationComponent = () => (
  <AppStack routes={routes} header={HeaderWithBackButton} />
);
