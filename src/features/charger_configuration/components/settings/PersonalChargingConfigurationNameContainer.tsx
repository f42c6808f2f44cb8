/*
 * Renames a charger. The field edits a local copy of the name, and Save sends that copy just as
 * typed. Success closes the screen, while a failure leaves the text in place for another try.
 */
import { useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { ChargerId } from '@/backend_client';
import { Input } from '@/design_system';
import { useUpdatePersonalChargePointMutation } from '@/features/home_charging/data/PersonalChargingEndpoints';

import { SaveButton } from './SaveButton';
import { SettingsPage } from './SettingsPage';
import { useSaveAndGoBack } from './useSaveAndGoBack';

interface Props {
  personalChargerId: ChargerId;
  personalChargerName: string;
}

export const PersonalChargingConfigurationNameContainer = ({ personalChargerId: id, personalChargerName }: Props) => {
  const { t } = useTranslation();
  // The prop is only the starting value: if it changes later, the typed text stays, but Save
  // compares with the new name.
  const [name, setName] = useState(personalChargerName);
  const [update, { isLoading }] = useUpdatePersonalChargePointMutation();
  const saveAndGoBack = useSaveAndGoBack();
  return (
    <SettingsPage>
      <Input label={t('personalAssets:configuration.input-texts.name')} value={name} onChangeText={setName} />
      <SaveButton
        disabled={name === personalChargerName}
        isLoading={isLoading}
        onPress={() => saveAndGoBack(() => update({ id, payload: { name } }))}
      />
    </SettingsPage>
  );
};
