/*
 * Draws the list of servers in the developers' form and puts the picked address into the store.
 * Nothing is saved to the device here; that waits for the form's Save.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { DevEndpointsService } from '../backend/DevEndpointsService';
import { useAppDispatch, useAppSelector } from '../state/hooks';
import { DevEndpointsSelect } from './DevEndpointsSelect';
import { selectDeployName, setDeployName } from './devEndpointsSlice';
import { useDeploysData } from './useDiscoveredServers';

export const DevDeploysSwitcher = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const dispatch = useAppDispatch();
  const picked = useAppSelector(selectDeployName);
  // While no list is known, null becomes an empty list, so the switcher draws nothing.
  const deploys = (useDeploysData() ?? []).filter(DevEndpointsService.filterDeploys);
  if (deploys.length === 0) return null;
  return (
    <DevEndpointsSelect
      label="Server"
      placeholder="select"
      selectedOption={picked}
      enabledOptions={deploys.map((value) => ({ label: DevEndpointsService.getServerName(value), value }))}
      onChange={(deploy) => dispatch(setDeployName(deploy))}
      style={style}
    />
  );
};
