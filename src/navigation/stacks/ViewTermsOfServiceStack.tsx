import { AppStack } from '../stack/AppStack';
import { SectionHeader } from '../stack/SectionHeader';
import type { StackRoutes } from '../stack/StackRoutes';

const routes: StackRoutes = { ViewTermsOfService: {}, TermsOfService: {} };

export const ViewTermsOfServiceStack = () => <AppStack routes={routes} header={SectionHeader} />;
