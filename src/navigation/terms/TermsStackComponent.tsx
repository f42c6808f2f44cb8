import { AppStack } from '../stack_builder/AppStack';
import type { StackRoutes } from '../stack_builder/StackRoutes';
import { TabHeader } from '../stack_builder/TabHeader';

const routes: StackRoutes = { Terms: {}, TermsOfService: { title: 'accept-terms-of-use:title' } };

/** Terms that have changed stand before the app until the user has answered them. */
export const TermsStackComponent = () => <AppStack routes={routes} header={TabHeader} />;
