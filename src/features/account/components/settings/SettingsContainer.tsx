import { useState } from 'react';
import { Pressable } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { thisApp } from '@/app/backend/thisApp';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import { Typography, useTheme } from '@/design_system';
import { selectIsAuthenticated } from '@/features/auth/data';
import {
  BleInstallerStorage,
  selectInstallerModeEnabled,
  setInstallerModeEnabled,
} from '@/features/charger_configuration/data';
import { ConfirmModal } from '@/shared/confirm/ConfirmModal';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { useGetProfileQuery, UserStorage, useUpdateNewsAndPromotionsMutation } from '../../data';
import { SettingsForm } from './SettingsForm';
import { useTenPresses } from './useTenPresses';

export const SettingsContainer = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const { data: profile, isLoading } = useGetProfileQuery(undefined, { skip: !isSignedIn });
  const [updateNews] = useUpdateNewsAndPromotionsMutation();
  const wantsNews = Boolean(profile?.receiveNewsAndPromotions);

  const [wantsMessages, setWantsMessages] = useState(UserStorage.getUserShouldSeeOneSignalMessages);
  const toggleMessages = () => {
    UserStorage.setUserShouldSeeOneSignalMessages(!wantsMessages);
    setWantsMessages(!wantsMessages);
  };

  const isInstaller = useAppSelector(selectInstallerModeEnabled);
  const [isAsking, setIsAsking] = useState(false);
  const versionPresses = useTenPresses(() => setIsAsking(true));
  const toggleInstallerMode = () => {
    BleInstallerStorage.setBLEInstallerEnabled(!isInstaller);
    dispatch(setInstallerModeEnabled(!isInstaller));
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
          onInstallerToggle={() => setIsAsking(true)}
        />
        <Pressable onPress={versionPresses.press} style={{ paddingVertical: theme.spacingS }}>
          <Typography type="bodySmall" textAlign="center" selectable={false}>
            {`${thisApp.version} (${thisApp.build})`}
          </Typography>
        </Pressable>
      </ScreenContainerScrollView>
      <ConfirmModal
        isVisible={isAsking}
        title={t(isInstaller ? 'ble-installer:prompt-disable.header' : 'ble-installer:prompt-enable.header')}
        text={isInstaller ? undefined : t('ble-installer:prompt-enable.text')}
        onConfirm={toggleInstallerMode}
        onClose={dismiss}
      />
    </SafeAreaView>
  );
};
