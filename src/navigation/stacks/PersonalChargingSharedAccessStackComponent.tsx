import { AppStack } from '../stack_builder/AppStack';
import { BackHeader } from '../stack_builder/BackHeader';
import type { StackRoutes } from '../stack_builder/StackRoutes';

const routes: StackRoutes = { PersonalChargingSharedAccess: {}, PersonalChargingShareQrCode: {} };

/** Who else may charge at a charger at home. */
export const PersonalChargingSharedAccessStackComponent = () => <AppStack routes={routes} header={BackHeader} />;
