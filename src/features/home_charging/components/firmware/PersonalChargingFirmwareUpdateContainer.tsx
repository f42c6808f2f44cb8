import { useEffect, useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { ChargerId } from '@/backend_client';
import { Alert, Button, Item, Loader, Typography, useTheme } from '@/design_system';
import { useHomeCharger } from '@/features/charger_configuration/components/settings/useHomeCharger';
import { ConfirmModal } from '@/shared/confirm/ConfirmModal';
import { useDateTimeFormat } from '@/shared/operator_formats/useDateTimeFormat';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { getFirmwareUpdateStatusMessage } from '../../data/firmware/firmwareRules';
import { useFirmwareUpdateMutation } from '../../data/PersonalChargingEndpoints';
import { ValueRow } from '../widgets/ValueRow';
import { WidgetCard } from '../widgets/WidgetCard';
import { useFirmwareCheck } from './useFirmwareCheck';

interface Props {
  personalChargerId: ChargerId;
  /** The owner has already confirmed the update on the charger's page, and is asked again all the same. */
  shouldTriggerImmediately?: boolean;
}

export const PersonalChargingFirmwareUpdateContainer = ({ personalChargerId: id }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { formatDateTime } = useDateTimeFormat();
  const charger = useHomeCharger(id);
  const { check, isAvailable, isChecking, isUpdating } = useFirmwareCheck(id, charger);
  const [update, { isLoading, isError, reset }] = useFirmwareUpdateMutation();
  const [isAsking, setAsking] = useState(false);
  useEffect(check, [check]);
  // Clears a failed request once an update runs: the request got through, only its answer was lost.
  useEffect(() => {
    if (isUpdating) reset();
  }, [isUpdating, reset]);

  const latest = charger?.latestFirmwareUpdateExecution;
  const message = getFirmwareUpdateStatusMessage({
    personalChargePoint: charger,
    isFirmwareUpdateAvailable: isAvailable,
    isUpdateError: isError,
    currentlyUpdating: isUpdating,
  });

  return (
    <>
      <ScreenContainerScrollView style={{ gap: theme.spacingXS }}>
        <WidgetCard>
          <ValueRow
            label={t('personalAssets:configuration.firmware-update.firmware-version')}
            value={charger?.firmware_version || '-'}
          />
          {latest?.status === 'succeeded' && latest.finishedAt ? (
            <ValueRow
              label={t('personalAssets:configuration.firmware-update.updated-at')}
              value={formatDateTime(latest.finishedAt)}
            />
          ) : null}
        </WidgetCard>
        {isChecking && (
          <Item
            description={t('personalAssets:configuration.firmware-update.checking-for-updates')}
            rightElement={<Loader size="S" />}
          />
        )}
        {message && <Typography>{t(message)}</Typography>}
        {isAvailable && !isUpdating && (
          <>
            <Typography>{t('personalAssets:configuration.firmware-update.do-you-want-to-update')}</Typography>
            <Button isLoading={isLoading} onPress={() => setAsking(true)}>
              {t('personalAssets:configuration.firmware-update.update')}
            </Button>
            <Alert title={t('personalAssets:configuration.firmware-update.please-note')} />
          </>
        )}
        {isUpdating && (
          <Item
            description={t('personalAssets:configuration.firmware-update.firmware-updating')}
            rightElement={<Loader size="S" />}
          />
        )}
      </ScreenContainerScrollView>
      <ConfirmModal
        isVisible={isAsking}
        text={t('personalAssets:configuration.firmware-update.firmware-update-confirmation-notice')}
        onClose={() => setAsking(false)}
        onConfirm={() => {
          setAsking(false);
          void update(id);
        }}
      />
    </>
  );
};
