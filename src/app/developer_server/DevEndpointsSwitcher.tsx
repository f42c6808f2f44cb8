/*
 * Draws the list of tenants for the picked deployment and puts the chosen tenant's address into
 * the store.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { useAppDispatch, useAppSelector } from '../state/hooks';
import { DevEndpointsSelect } from './DevEndpointsSelect';
import { selectEndpointName, setEndpointName } from './devEndpointsSlice';
import { useEndpointsData } from './useDiscoveredServers';

export const DevEndpointsSwitcher = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const dispatch = useAppDispatch();
  const picked = useAppSelector(selectEndpointName);
  // Each key of the map is the label shown and its value the address stored; without data the
  // select stays, with no options.
  const endpoints = Object.entries(useEndpointsData() ?? {});
  return (
    <DevEndpointsSelect
      label="Tenant"
      placeholder="select"
      selectedOption={picked}
      enabledOptions={endpoints.map(([label, value]) => ({ label, value }))}
      onChange={(endpoint) => dispatch(setEndpointName(endpoint))}
      style={style}
    />
  );
};
