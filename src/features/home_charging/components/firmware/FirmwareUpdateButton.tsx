import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import type { ChargerId } from '@/backend_client';
import { Button, Item } from '@/design_system';
import { showAlert } from '@/platform/dialogs/showAlert';

export const FirmwareUpdateButton = ({ personalChargerId }: { personalChargerId: ChargerId }) => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const ask = () =>
    showAlert('', t('personalAssets:configuration.firmware-update.firmware-update-confirmation-notice'), [
      {
        text: t('message:confirm'),
        onPress: () =>
          navigation.navigate('PersonalChargingFirmwareUpdate', { personalChargerId, shouldTriggerImmediately: true }),
      },
      { text: t('message:cancel'), style: 'cancel' },
    ]);
  return (
    <Item
      description={`${t('personalAssets:configuration.firmware-update.firmware-update-available')} ${t('personalAssets:configuration.firmware-update.do-you-want-to-install')}`}
      rightElement={
        <Button type="text" onPress={ask}>
          {t('personalAssets:configuration.firmware-update.update')}
        </Button>
      }
    />
  );
};
