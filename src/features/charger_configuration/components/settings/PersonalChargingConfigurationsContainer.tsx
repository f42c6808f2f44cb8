/*
 * Lists the settings an owner can open for one charger and leads to the screen of each.
 * `ownersSettings` decides which rows appear and in what order, and `open` supplies what a press
 * on each does. Some screens receive the charger's values as parameters, fixed at the moment of
 * the press, and others only its id.
 */
import { SafeAreaView } from 'react-native-safe-area-context';

import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppDispatch } from '@/app/state/hooks';
import type { ChargerId } from '@/backend_client';
import { useTheme } from '@/design_system';
import { catchUpWithHomeChargers } from '@/features/home_charging/data/catchUpWithHomeChargers';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';
import { useFocusCallbacks } from '@/shared/screen_container/useFocusCallbacks';

import { locationParameters } from '../../data/settings/locationParameters';
import { type ChargerSetting, ownersSettings } from '../../data/settings/ownersSettings';
import { SettingsRow } from './SettingsRow';
import { useHomeCharger } from './useHomeCharger';

/** The owner's list of a charger's settings. */
export const PersonalChargingConfigurationsContainer = ({ personalChargerId }: { personalChargerId: ChargerId }) => {
  const { theme } = useTheme();
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const charger = useHomeCharger(personalChargerId);
  // Each setting opens with the values of this list, and another device may have changed them.
  useFocusCallbacks({ onFocus: () => void dispatch(catchUpWithHomeChargers()) });
  // Missing settings count as false. This is read before the early return because `useSettings` is
  // a hook.
  const isPinChangeEnabled = Boolean(useSettings().features?.personalCharging?.isPinChangeEnabled);
  // React needs the same hooks at each render, so they all stand above this line. The loading view
  // also shows for an id that isn't in the user's list.
  if (!charger) return <ScreenContainerScrollView showLoading />;

  const id = { personalChargerId };
  // The record must be complete: a setting added to `ChargerSetting` doesn't compile until it has
  // a destination here. It is rebuilt at each render, so a press passes on the values of the
  // latest charger.
  const open: Record<ChargerSetting, () => void> = {
    name: () => navigate('PersonalChargingConfigurationName', { ...id, personalChargerName: charger.name }),
    location: () => navigate('PersonalChargingConfigurationLocation', locationParameters(charger)),
    photo: () => navigate('PersonalChargingConfigurationPhoto', { ...id, photo: charger.photo }),
    smartCharging: () => navigate('PersonalChargingSMARTConfiguration', id),
    // The power settings look the charger up by this id, so they follow later refetches, unlike
    // the screens that are handed values.
    power: () => navigate('PersonalChargingConfigurationPowerManagement', id),
    authorization: () =>
      navigate('PersonalChargingConfigurationAuthentication', {
        ...id,
        requiresAuthorization: charger.requires_authorization,
        isSharingEnabled: Boolean(charger.sharing),
      }),
    led: () => navigate('PersonalChargingConfigurationLED', { ...id, lightIntensity: charger.light_intensity }),
    wifi: () => navigate('PersonalChargingConfigurationWifi', id),
    pin: () => navigate('PersonalChargingConfigurationPin', id),
    lock: () =>
      navigate('PersonalChargingConfigurationConnectorLock', { ...id, connectorLock: charger.connector_lock }),
  };
  return (
    <SafeAreaView edges={['bottom']} style={{ flex: 1 }}>
      <ScreenContainerScrollView style={{ gap: theme.spacingS }}>
        {ownersSettings(charger, isPinChangeEnabled).map((setting) => (
          <SettingsRow key={setting} setting={setting} onPress={open[setting]} />
        ))}
      </ScreenContainerScrollView>
    </SafeAreaView>
  );
};
