/*
 * Lays out the server and tenant switchers above the Save and Clear buttons. The switchers write
 * to the store, from which Save takes its picks; Clear goes straight to the device's storage and
 * restarts the app. The first switcher has the higher zIndex, so where the two overlap it lies
 * over the second.
 */
import { View } from 'react-native';

import { Button, useTheme } from '@/design_system';
import { restartApp } from '@/platform/restart/restartApp';

import { DevDeploysSwitcher } from './DevDeploysSwitcher';
import { DevEndpointsSwitcher } from './DevEndpointsSwitcher';
import { clearDeveloperServer } from './saveDeveloperServer';
import { useSaveDevEndpoints } from './useSaveDevEndpoints';

/** Only developers see this form, so its texts aren't translated. */
export const DeveloperServerForm = () => {
  const { theme } = useTheme();
  const { onSaveDevEndpointsPress } = useSaveDevEndpoints();
  return (
    <View style={{ gap: theme.spacingS }}>
      <View style={{ gap: 20 }}>
        <DevDeploysSwitcher style={{ zIndex: 2 }} />
        <DevEndpointsSwitcher style={{ zIndex: 1 }} />
      </View>
      <View style={{ flexDirection: 'row', justifyContent: 'flex-end', gap: 20 }}>
        <Button type="text" onPress={onSaveDevEndpointsPress}>
          Save
        </Button>
        <Button type="text" onPress={() => clearDeveloperServer(restartApp)}>
          Clear
        </Button>
      </View>
    </View>
  );
};
