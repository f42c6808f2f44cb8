import { useGetDeploysQuery, useGetEndpointsQuery } from '../backend/DevEndpoints';
import { DevEndpointsService } from '../backend/DevEndpointsService';
import { type DevEndpointMap, DevEndpointsStorage } from '../backend/DevEndpointsStorage';
import { useAppSelector } from '../state/hooks';
import { selectDeployName } from './devEndpointsSlice';

/** The deployments: those saved with the last choice, else those that the discovery service lists. */
export const useDeploysData = (): string[] | null => {
  const stored = DevEndpointsStorage.getDevDeploys();
  const isStored = Boolean(stored?.length);
  const { data } = useGetDeploysQuery(undefined, { skip: isStored || !DevEndpointsService.hasDiscovery() });
  return !isStored && data?.length ? data : stored;
};

/** The tenants of the picked deployment. */
export const useEndpointsData = (): DevEndpointMap | null => {
  const deploy = useAppSelector(selectDeployName);
  const { currentData } = useGetEndpointsQuery(deploy ?? '', { skip: !deploy });
  return deploy ? (currentData ?? {}) : DevEndpointsStorage.getDevEndpoints();
};

/** True where there is nothing to choose from, so that the switcher hides. */
export const useDiscovery = (): boolean => {
  const deploys = useDeploysData();
  return !DevEndpointsService.hasDiscovery() || !deploys?.length;
};
