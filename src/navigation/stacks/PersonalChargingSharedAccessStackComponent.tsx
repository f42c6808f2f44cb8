import { AppStack } from '../stack_builder/AppStack';
import { HeaderWithBackButton } from '../stack_builder/HeaderWithBackButton';
import type { StackRoutes } from '../stack_builder/StackRoutes';

const routes: StackRoutes = { PersonalChargingSharedAccess: {}, PersonalChargingShareQrCode: {} };

/** Who else may charge at a charger at home. */
export const PersonalChargingSharedAccessStackComponent = () => (
  <AppStack routes={routes} header={HeaderWithBackButton} />
);
