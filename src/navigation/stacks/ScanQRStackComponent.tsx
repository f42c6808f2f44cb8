import { AppStack } from '../stack_builder/AppStack';
import type { StackRoutes } from '../stack_builder/StackRoutes';
import { TabHeader } from '../stack_builder/TabHeader';

const routes: StackRoutes = { ScanQR: {}, VerifyPin: {} };

export const ScanQRStackComponent = () => <AppStack routes={routes} header={TabHeader} />;
