/*
 * Gathers what saveDeveloperServer needs from the store, the discovery data and the logout hook,
 * and returns a press handler for the form's Save button.
 */
import { useCallback } from 'react';

import { useToast } from '@/design_system';
import { useLogout } from '@/features/auth/data/logout/useLogout';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { restartApp } from '@/platform/restart/restartApp';

import { useTranslation } from '../localisation/useTranslation';
import { useAppSelector } from '../state/hooks';
import { selectDeployName, selectEndpointName } from './devEndpointsSlice';
import { saveDeveloperServer } from './saveDeveloperServer';
import { useDeploysData, useEndpointsData } from './useDiscoveredServers';

export const useSaveDevEndpoints = () => {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  // This message is for a failed logout; refused picks show their own text through the same toast.
  const { handleLogout } = useLogout(useCallback(() => showErrorToast(t('logout:error')), [showErrorToast, t]));
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  // The hooks run at each drawing, so a press saves the picks and lists of the latest one.
  const picks = {
    deploy: useAppSelector(selectDeployName),
    endpoint: useAppSelector(selectEndpointName),
    deploys: useDeploysData(),
    endpoints: useEndpointsData(),
  };
  const onSaveDevEndpointsPress = () =>
    saveDeveloperServer(picks, { isSignedIn, signOut: handleLogout, showError: showErrorToast, restart: restartApp });
  return { onSaveDevEndpointsPress };
};
