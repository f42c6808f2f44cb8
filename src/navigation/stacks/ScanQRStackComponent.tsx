import { AppStack } from '../stack/AppStack';
import type { StackRoutes } from '../stack/StackRoutes';
import { TabHeader } from '../stack/TabHeader';

const routes: StackRoutes = { ScanQR: {}, VerifyPin: {} };

export const ScanQRStackComponent = () => <AppStack routes={routes} header={TabHeader} />;
