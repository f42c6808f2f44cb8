import type { ComponentProps } from 'react';

import type { ScreenProps } from '@/app/routes/RouteParameters';

import { PersonalChargingConfigurationConnectorLockContainer } from '../components/settings/PersonalChargingConfigurationConnectorLockContainer';

declare module '@/app/routes/RouteParameters' {
  interface RouteParameters {
    PersonalChargingConfigurationConnectorLock: ComponentProps<
      typeof PersonalChargingConfigurationConnectorLockContainer
    >;
  }
}

export const PersonalChargingConfigurationConnectorLockScreen = ({
  route,
}: ScreenProps<'PersonalChargingConfigurationConnectorLock'>) => (
  <PersonalChargingConfigurationConnectorLockContainer {...route.params} />
);
