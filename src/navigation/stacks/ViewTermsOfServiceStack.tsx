import { AppStack } from '../stack_builder/AppStack';
import { SectionHeader } from '../stack_builder/SectionHeader';
import type { StackRoutes } from '../stack_builder/StackRoutes';

const routes: StackRoutes = { ViewTermsOfService: {}, TermsOfService: {} };

export const ViewTermsOfServiceStack = () => <AppStack routes={routes} header={SectionHeader} />;
