import { HasRunningSessionStatus } from '@/features/active_session/data/ongoing/getHasRunningSessionStatus';
import { useHasRunningSessionsStatus } from '@/features/active_session/data/ongoing/useHasRunningSessionsStatus';

import { AppStack } from '../stack_builder/AppStack';
import type { StackRoutes } from '../stack_builder/StackRoutes';
import { TabHeader } from '../stack_builder/TabHeader';
import { addingPaymentMethod, confirmingPayment } from './payingRoutes';
import { useRebuildSessions } from './useRebuildSessions';

const further: StackRoutes = {
  SessionSummary: {},
  ...confirmingPayment,
  EditRfIdTag: {},
  ...addingPaymentMethod,
  PaymentSessionMethods: { presentation: 'asAsked' },
  ChangeSessionPaymentMethod: { presentation: 'modal', closes: true },
  PaymentSessionCards: {},
  TopUpBalance: {},
  SelectTopUpPaymentMethods: { presentation: 'modal', closes: true },
  UserInvoice: {},
  TermsOfService: { title: 'accept-terms-of-use:title', presentation: 'modal' },
  PayWithPseBankTransfer: {},
  PayWithSepaBankTransfer: { presentation: 'modal', closes: true },
  ProfileVerify: { presentation: 'modal', closes: true },
};

const oneSession: StackRoutes = { OngoingSessions: {}, ActiveSession: { header: false }, ...further };
const severalSessions: StackRoutes = { OngoingSessions: {}, ActiveSession: {}, ...further };

/** The tab of the running sessions: a single session at once, several as a list to choose from. */
export const ActiveSessionStackComponent = () => {
  const status = useHasRunningSessionsStatus();
  const hasSeveral = status === HasRunningSessionStatus.Multiple;
  useRebuildSessions(status);
  return (
    <AppStack
      routes={hasSeveral ? severalSessions : oneSession}
      header={TabHeader}
      initialRoute={hasSeveral ? 'OngoingSessions' : 'ActiveSession'}
    />
  );
};
