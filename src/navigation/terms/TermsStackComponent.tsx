import { AppStack } from '../stack/AppStack';
import type { StackRoutes } from '../stack/StackRoutes';
import { TabHeader } from '../stack/TabHeader';

const routes: StackRoutes = { Terms: {}, TermsOfService: { title: 'accept-terms-of-use:title' } };

/** Terms that have changed stand before the app until the user has answered them. */
export const TermsStackComponent = () => <AppStack routes={routes} header={TabHeader} />;
