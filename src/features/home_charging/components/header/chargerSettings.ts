import type { TextKey } from '@/app/localisation/TextKey';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import type { PersonalChargePoint } from '@/backend_client';
import { useToast } from '@/design_system';
import type { GlyphName } from '@/design_system/glyphs/glyphs';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { showAlert } from '@/platform/dialogs/showAlert';
import { openURL } from '@/platform/links/openURL';

import { isInUse } from '../../data/homeChargerRules';
import { useDeletePersonalChargePointMutation } from '../../data/PersonalChargingEndpoints';
import { useOpenSharedAccess } from '../sharing/useOpenSharedAccess';
import { useReboot } from '../useReboot';

export interface MenuEntry {
  icon: GlyphName;
  text: string;
  onPress: () => void;
}

/** The menu of a member, who can only leave the charger, and only where the operator lets chargers be removed. */
export const useMemberPersonalChargerSettings = (charger: PersonalChargePoint | undefined): MenuEntry[] => {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  const [request] = useDeletePersonalChargePointMutation();
  const canRemove = useSettings().features?.personalCharging?.canRemoveCharger;
  if (!charger || !canRemove) return [];

  const remove = async () => {
    if ((await request(charger.id)).error) showErrorToast(t('common:generic-error.message'));
  };
  const ask = () => {
    const cancel = { text: t('message:cancel'), style: 'cancel' } as const;
    if (isInUse(charger)) showAlert('', t('personalAssets:info-alerts.activeSession'), [cancel]);
    else
      showAlert('', t('personalAssets:info-alerts.removeChargePoint'), [
        cancel,
        { text: t('message:confirm'), onPress: () => void remove() },
      ]);
  };
  return [{ icon: 'trash', text: t('personalAssets:configuration.remove'), onPress: ask }];
};

export const useOwnerPersonalChargerSettings = (charger: PersonalChargePoint | undefined): MenuEntry[] => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { reboot } = useReboot(charger?.id);
  const openSharedAccess = useOpenSharedAccess();
  const removal = useMemberPersonalChargerSettings(charger);
  if (!charger) return [];

  const params = { personalChargerId: charger.id };
  const entry = (isOffered: unknown, icon: GlyphName, key: TextKey, onPress: () => void): MenuEntry[] =>
    isOffered ? [{ icon, text: t(key), onPress }] : [];
  return [
    ...entry(true, 'gear', 'personalAssets:configuration.title', () =>
      navigation.navigate('PersonalChargingConfigurationsStack', { screen: 'PersonalChargingConfigurations', params }),
    ),
    ...entry(true, 'arrows-clockwise', 'personalAssets:configuration.reboot', () => void reboot()),
    ...entry(charger.sharing, 'user-plus', 'personalAssets:sharing.title', () => openSharedAccess(charger)),
    ...entry(charger.user_manual_url, 'book-open', 'personalAssets:configuration.user-manual', () => {
      openURL(charger.user_manual_url ?? '').catch((error: unknown) =>
        console.warn('A manual could not be opened', error),
      );
    }),
    ...entry(charger.isTamperDetectionNotifications, 'shield', 'personalAssets:configuration.security-event', () =>
      navigation.navigate('PersonalChargingSecurityEvents', params),
    ),
    ...entry(
      charger.isFirmwareUpdatesSupported,
      'cpu',
      'personalAssets:configuration.settings.title.firmware-update',
      () => navigation.navigate('PersonalChargingFirmwareUpdate', params),
    ),
    ...removal,
  ];
};
