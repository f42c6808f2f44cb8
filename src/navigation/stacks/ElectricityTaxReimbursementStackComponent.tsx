import { AppStack } from '../stack_builder/AppStack';
import { SectionHeader } from '../stack_builder/SectionHeader';
import type { StackRoutes } from '../stack_builder/StackRoutes';

const routes: StackRoutes = { ElectricityTaxReimbursement: {}, BankDetailsForm: {} };

export const ElectricityTaxReimbursementStackComponent = () => <AppStack routes={routes} header={SectionHeader} />;
