import { useEffect } from 'react';

import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import { PersonalChargePointStatusEnum } from '@/backend_client';
import { Alert, useTheme } from '@/design_system';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { BleInstallerChannelsService } from '../../data/BleInstallerChannelsService';
import { selectChargerBeingConfigured } from '../../data/bleInstallerSlice';
import { isWifiSetupSupported } from '../../data/isWifiSetupSupported';
import { SettingsRow } from '../settings/SettingsRow';

const { subscribleConfiguredCharger, clearChargerBeingConfigured } = BleInstallerChannelsService;

/** The settings of the charger whose PIN was accepted. When this list closes, the app forgets charger and PIN. */
export const BLEInstallerConfigurationsContainer = () => {
  const { theme } = useTheme();
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const charger = useAppSelector(selectChargerBeingConfigured);
  useEffect(() => {
    dispatch(subscribleConfiguredCharger());
    return () => dispatch(clearChargerBeingConfigured());
  }, [dispatch]);
  if (!charger) return <ScreenContainerScrollView showLoading />;

  const isUnreachable =
    charger.status !== PersonalChargePointStatusEnum.Available || Boolean(charger.ble_installer?.not_configured);
  const asInstaller = { personalChargerId: charger.id, installerMode: true };
  return (
    <ScreenContainerScrollView style={{ gap: theme.spacingS }}>
      <SettingsRow
        setting="wifi"
        isUnavailable={!isWifiSetupSupported(charger)}
        onPress={() => navigate('PersonalChargingConfigurationWifi', { personalChargerId: charger.id, isBLE: true })}
      />
      {isUnreachable && (
        <Alert title="The configurations below require the charger to be connected to the Internet first." />
      )}
      <SettingsRow
        setting="authorization"
        isUnavailable={isUnreachable}
        onPress={() =>
          navigate('PersonalChargingConfigurationAuthentication', {
            ...asInstaller,
            requiresAuthorization: charger.requires_authorization,
          })
        }
      />
      <SettingsRow
        setting="power"
        isUnavailable={isUnreachable}
        onPress={() => navigate('BLEInstallerConfigurationPowerManagement')}
      />
      <SettingsRow
        setting="led"
        isUnavailable={isUnreachable}
        onPress={() =>
          navigate('PersonalChargingConfigurationLED', { ...asInstaller, lightIntensity: charger.light_intensity })
        }
      />
    </ScreenContainerScrollView>
  );
};
