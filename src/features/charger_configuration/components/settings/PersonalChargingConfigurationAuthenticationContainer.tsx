/*
 * Edits one yes-or-no setting of a charger as a select with two items. The flag becomes the text
 * 'true' or 'false' for the select, is held as a local choice, and turns back into a boolean when
 * Save hands it to `useSaveSetting`. The alert below follows `isSharingEnabled` alone, whatever is
 * chosen.
 */
import { useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { ChargerId } from '@/backend_client';
import { Alert, Select } from '@/design_system';

import { SaveButton } from './SaveButton';
import { SettingsPage } from './SettingsPage';
import { useSaveSetting } from './useSaveSetting';

const TEXTS = 'personalAssets:configuration.settings';

interface Props {
  personalChargerId: ChargerId;
  requiresAuthorization?: boolean;
  isSharingEnabled?: boolean;
  installerMode?: boolean;
}

export const PersonalChargingConfigurationAuthenticationContainer = ({
  personalChargerId,
  requiresAuthorization,
  isSharingEnabled,
  installerMode,
}: Props) => {
  const { t } = useTranslation();
  // A missing flag becomes the text 'undefined', which matches neither item, so choosing either
  // one enables Save.
  const stored = String(requiresAuthorization);
  const [chosen, setChosen] = useState(stored);
  const { save, isSaving } = useSaveSetting(personalChargerId, installerMode);
  return (
    <SettingsPage>
      <Select
        label={t(`${TEXTS}.input.authentication`)}
        items={[
          { value: 'true', label: t(`${TEXTS}.select-texts.required`) },
          { value: 'false', label: t(`${TEXTS}.select-texts.not_required`) },
        ]}
        value={chosen}
        setValue={setChosen}
      />
      <SaveButton
        disabled={chosen === stored}
        isLoading={isSaving}
        onPress={() => save({ requires_authorization: chosen === 'true' })}
      />
      <Alert title={t(isSharingEnabled ? `${TEXTS}.warning.authentication` : `${TEXTS}.hint.authentication`)} />
    </SettingsPage>
  );
};
