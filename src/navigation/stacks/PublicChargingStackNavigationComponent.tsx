import { HeaderTitleBack } from '@/shared/headers/HeaderTitleBack';

import { AppStack } from '../stack/AppStack';
import { BackHeader } from '../stack/BackHeader';
import type { StackHeaderProps, StackRoutes } from '../stack/StackRoutes';

const StartHeader = ({ navigation, ...header }: StackHeaderProps) => (
  <HeaderTitleBack
    {...header}
    buttonTestId="start-session-container-back-button"
    onBackPress={() => navigation.goBack()}
  />
);

const routes: StackRoutes = {
  PublicCharging: { header: false },
  StartChargingSession: { header: StartHeader },
};

export const PublicChargingStackNavigationComponent = () => <AppStack routes={routes} header={BackHeader} />;
