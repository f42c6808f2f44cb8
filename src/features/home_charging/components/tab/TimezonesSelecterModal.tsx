import { useState } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { PersonalChargePoint } from '@/backend_client';
import { Button, DialogText, Modal, useTheme, useToast } from '@/design_system';
import { TimezoneSelect } from '@/features/charger_configuration/components/settings/TimezoneSelect';

import { useGetTimezonesQuery, useUpdatePersonalChargePointMutation } from '../../data/PersonalChargingEndpoints';

interface Props {
  personalCharger: PersonalChargePoint;
  clearFocusPointId: () => void;
}

/** Asks a new owner for the charger's time zone, which the app doesn't know without a location. */
export const TimezonesSelecterModal = ({ personalCharger: { id }, clearFocusPointId: close }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { showErrorToast } = useToast();
  const { data: timezones } = useGetTimezonesQuery();
  const [timezone, setTimezone] = useState<string>();
  const [update, { isLoading }] = useUpdatePersonalChargePointMutation();

  const confirm = async () => {
    const { error } = await update({ id, payload: { timezone } });
    if (error) showErrorToast(t('common:generic-error.message'));
    else close();
  };

  return (
    <Modal isVisible={Boolean(timezones?.length)} onClose={close} onBackdropPress={close}>
      <View style={{ gap: theme.spacingS }}>
        <DialogText isTitle>{t('personalAssets:configuration.select-timezone-description')}</DialogText>
        <TimezoneSelect value={timezone} setValue={setTimezone} />
        <Button type="secondary" disabled={isLoading} onPress={close}>
          {t('personalAssets:configuration.cancel')}
        </Button>
        <Button disabled={!timezone} isLoading={isLoading} onPress={confirm}>
          {t('personalAssets:configuration.confirm')}
        </Button>
      </View>
    </Modal>
  );
};
