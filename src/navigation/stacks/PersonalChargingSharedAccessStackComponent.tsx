import { AppStack } from '../stack/AppStack';
import { BackHeader } from '../stack/BackHeader';
import type { StackRoutes } from '../stack/StackRoutes';

const routes: StackRoutes = { PersonalChargingSharedAccess: {}, PersonalChargingShareQrCode: {} };

/** Who else may charge at a charger at home. */
export const PersonalChargingSharedAccessStackComponent = () => <AppStack routes={routes} header={BackHeader} />;
