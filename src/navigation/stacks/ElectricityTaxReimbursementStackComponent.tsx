import { AppStack } from '../stack/AppStack';
import { SectionHeader } from '../stack/SectionHeader';
import type { StackRoutes } from '../stack/StackRoutes';

const routes: StackRoutes = { ElectricityTaxReimbursement: {}, BankDetailsForm: {} };

export const ElectricityTaxReimbursementStackComponent = () => <AppStack routes={routes} header={SectionHeader} />;
