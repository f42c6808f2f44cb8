import { StartSessionTestIds } from '@/features/locations/components/testIds';
import { HeaderTitleBack } from '@/shared/headers/HeaderTitleBack';

import { AppStack } from '../stack_builder/AppStack';
import { HeaderWithBackButton } from '../stack_builder/HeaderWithBackButton';
import type { StackHeaderProps, StackRoutes } from '../stack_builder/StackRoutes';

const StartHeader = ({ navigation, ...header }: StackHeaderProps) => (
  <HeaderTitleBack {...header} buttonTestId={StartSessionTestIds.BackButton} onBackPress={() => navigation.goBack()} />
);

const routes: StackRoutes = {
  PublicCharging: { header: false },
  StartChargingSession: { header: StartHeader },
};

export const PublicChargingStackNavigationComponent = () => <AppStack routes={routes} header={HeaderWithBackButton} />;
