import { useState } from 'react';
import { Pressable } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { thisApp } from '@/app/backend/thisApp';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import { Typography, useTheme } from '@/design_system';
import { UserStorage } from '@/features/app_settings/data/UserStorage';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import {
  selectInstallerModeEnabled,
  setInstallerModeEnabled,
} from '@/features/charger_configuration/data/bleInstallerSlice';
import { BleInstallerStorage } from '@/features/charger_configuration/data/BleInstallerStorage';
import { useGetProfileQuery, useUpdateNewsAndPromotionsMutation } from '@/features/profile/data/ProfileEndpoints';
import { ConfirmModal } from '@/shared/confirm/ConfirmModal';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { SettingsForm } from './SettingsForm';
import { useTenPresses } from './useTenPresses';

export const SettingsContainer = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const { data: profile, isLoading } = useGetProfileQuery(undefined, { skip: !isSignedIn });
  const [updateNews] = useUpdateNewsAndPromotionsMutation();
  const wantsNews = profile && Boolean(profile.receiveNewsAndPromotions);

  const [wantsMessages, setWantsMessages] = useState(UserStorage.getUserShouldSeeOneSignalMessages);
  const toggleMessages = () => {
    UserStorage.setUserShouldSeeOneSignalMessages(!wantsMessages);
    setWantsMessages(!wantsMessages);
  };

  const isInstaller = useAppSelector(selectInstallerModeEnabled);
  const [isAsking, setIsAsking] = useState(false);
  // Not taken from `isInstaller`, which changes with the answer: the question must stay the same while it slides away.
  const [isToEnable, setIsToEnable] = useState(true);
  const ask = () => {
    setIsToEnable(!isInstaller);
    setIsAsking(true);
  };
  const versionPresses = useTenPresses(ask);
  const confirm = () => {
    BleInstallerStorage.setBLEInstallerEnabled(isToEnable);
    dispatch(setInstallerModeEnabled(isToEnable));
    setIsAsking(false);
  };
  const dismiss = () => {
    versionPresses.startOver();
    setIsAsking(false);
  };

  return (
    <SafeAreaView edges={['bottom']} style={{ flex: 1 }}>
      <ScreenContainerScrollView showLoading={isLoading} style={{ justifyContent: 'space-between' }}>
        <SettingsForm
          wantsNews={wantsNews}
          onNewsToggle={() => void updateNews(!wantsNews)}
          wantsMessages={wantsMessages}
          onMessagesToggle={toggleMessages}
          isInstaller={isInstaller}
          onInstallerToggle={ask}
        />
        <Pressable onPress={versionPresses.press} style={{ paddingVertical: theme.spacingS }}>
          <Typography type="bodySmall" textAlign="center" selectable={false}>
            {`${thisApp.version} (${thisApp.build})`}
          </Typography>
        </Pressable>
      </ScreenContainerScrollView>
      <ConfirmModal
        isVisible={isAsking}
        title={t(isToEnable ? 'ble-installer:prompt-enable.header' : 'ble-installer:prompt-disable.header')}
        text={isToEnable ? t('ble-installer:prompt-enable.text') : undefined}
        onConfirm={confirm}
        onClose={dismiss}
      />
    </SafeAreaView>
  );
};
