import { useCallback } from 'react';
import { View } from 'react-native';

import { Button, useTheme, useToast } from '@/design_system';
import { selectIsAuthenticated } from '@/features/auth/data';
import { useLogout } from '@/features/auth/data/logout/useLogout';
import { restartApp } from '@/platform/restart/restartApp';

import { useTranslation } from '../localisation/useTranslation';
import { useAppSelector } from '../state/hooks';
import { DevDeploysSwitcher } from './DevDeploysSwitcher';
import { selectDeployName, selectEndpointName } from './devEndpointsSlice';
import { DevEndpointsSwitcher } from './DevEndpointsSwitcher';
import { clearDeveloperServer, saveDeveloperServer } from './saveDeveloperServer';
import { useDeploysData, useEndpointsData } from './useDiscoveredServers';

/** Its own words aren't translated. */
export const DeveloperServerForm = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { showErrorToast } = useToast();
  const { handleLogout } = useLogout(useCallback(() => showErrorToast(t('logout:error')), [showErrorToast, t]));
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const deploy = useAppSelector(selectDeployName);
  const endpoint = useAppSelector(selectEndpointName);
  const deploys = useDeploysData();
  const endpoints = useEndpointsData();

  const save = () =>
    saveDeveloperServer(
      { deploy, endpoint, deploys, endpoints },
      { isSignedIn, signOut: handleLogout, showError: showErrorToast, restart: restartApp },
    );

  return (
    <View style={{ gap: theme.spacingS }}>
      <View style={{ gap: 20 }}>
        <DevDeploysSwitcher style={{ zIndex: 2 }} />
        <DevEndpointsSwitcher style={{ zIndex: 1 }} />
      </View>
      <View style={{ flexDirection: 'row', justifyContent: 'flex-end', gap: 20 }}>
        <Button type="text" onPress={save}>
          Save
        </Button>
        <Button type="text" onPress={() => clearDeveloperServer(restartApp)}>
          Clear
        </Button>
      </View>
    </View>
  );
};
