import { buildConfiguration } from '@brand/buildConfiguration';
import { useState } from 'react';
import { View } from 'react-native';

import { getMobileSDK } from '@/app/backend/mobileSdk';
import { Button, Checkbox, Input, Typography, useTheme, useToast } from '@/design_system';
import { DevConfigurationStorage } from '@/features/app_settings/data/DevConfigurationStorage';
import { restartApp } from '@/platform/restart/restartApp';

const BUILT_VERSION = buildConfiguration.backendConfiguration.internalAppVersion;

/** Lets a tester pass for another version of the app. Its texts are for testers, and not translated. */
export const InternalAppVersionInput = () => {
  const { theme } = useTheme();
  const { showSuccessToast } = useToast();
  const [version, setVersion] = useState(() => DevConfigurationStorage.getInternalAppVersion() ?? BUILT_VERSION);
  const [shouldRestart, setShouldRestart] = useState(false);

  const apply = (chosen: string, toast: string) => {
    getMobileSDK().setInternalAppVersion(chosen);
    setVersion(chosen);
    if (shouldRestart) restartApp();
    else showSuccessToast(toast);
  };
  const confirm = () => {
    DevConfigurationStorage.setInternalAppVersion(version);
    apply(version, 'Internal app version updated');
  };
  const clear = () => {
    DevConfigurationStorage.clearInternalAppVersion();
    apply(BUILT_VERSION, 'Internal app version cleared');
  };

  return (
    <View style={{ gap: theme.spacingXS }}>
      <Input label="Internal app version" value={version} onChangeText={setVersion} autoCorrect={false} />
      <Typography type="bodySmall" style={{ marginStart: theme.spacingXS }}>
        It should follow this format: X.X.X
      </Typography>
      <Checkbox
        label="Should reset app on confirm/clear"
        checked={shouldRestart}
        onPress={() => setShouldRestart(!shouldRestart)}
      />
      <View style={{ flexDirection: 'row', justifyContent: 'flex-end', gap: theme.spacingXS }}>
        {/* On a tablet a button takes a whole row, unless it has a box of its own. */}
        <View>
          <Button size="M" onPress={confirm}>
            Confirm
          </Button>
        </View>
        <View>
          <Button size="M" type="secondary" onPress={clear}>
            Clear
          </Button>
        </View>
      </View>
    </View>
  );
};
