import { useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { PersonalChargePoint } from '@/backend_client';
import { Button, useToast } from '@/design_system';
import { TimezoneSelect } from '@/features/charger_configuration/components/settings/TimezoneSelect';
import { QuestionModal } from '@/shared/confirm/QuestionModal';

import { useGetTimezonesQuery, useUpdatePersonalChargePointMutation } from '../../data/PersonalChargingEndpoints';

interface Props {
  personalCharger: PersonalChargePoint;
  onClose: () => void;
}

/** Asks a new owner for the charger's time zone, which the app doesn't know without a location. */
export const TimezonesSelecterModal = ({ personalCharger: { id }, onClose: close }: Props) => {
  const { t } = useTranslation();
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
    <QuestionModal
      isVisible={Boolean(timezones?.length)}
      texts={[t('personalAssets:configuration.select-timezone-description')]}
      onClose={close}
    >
      <TimezoneSelect value={timezone} setValue={setTimezone} />
      <Button type="secondary" disabled={isLoading} onPress={close}>
        {t('personalAssets:configuration.cancel')}
      </Button>
      <Button disabled={!timezone} isLoading={isLoading} onPress={confirm}>
        {t('personalAssets:configuration.confirm')}
      </Button>
    </QuestionModal>
  );
};
