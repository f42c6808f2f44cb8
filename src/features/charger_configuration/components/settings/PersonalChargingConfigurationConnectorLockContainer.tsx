/*
 * Turns a charger's connector lock on or off. The switch changes local state only; Save sends it
 * as `connector_lock` and closes the screen once that succeeds. A failure is looked up in
 * `REFUSALS` by its HTTP status, and one without an entry there gets the general toast.
 */
import { useState } from 'react';

import { toRequestError } from '@/app/cache/RequestError';
import type { TextKey } from '@/app/localisation/TextKey';
import { useTranslation } from '@/app/localisation/useTranslation';
import type { ChargerId } from '@/backend_client';
import { useUpdatePersonalChargePointMutation } from '@/features/home_charging/data/PersonalChargingEndpoints';
import { SwitchRow } from '@/shared/switch_row/SwitchRow';

import { SaveButton } from './SaveButton';
import { SettingsPage } from './SettingsPage';
import { useSaveAndGoBack } from './useSaveAndGoBack';
import { WithHint } from './WithHint';

const REFUSALS: Partial<Record<number, TextKey>> = {
  423: 'session:running.settings.connector-lock-ongoing-session-error',
  503: 'session:running.settings.not-supported-error',
};

interface Props {
  personalChargerId: ChargerId;
  connectorLock?: boolean;
}

export const PersonalChargingConfigurationConnectorLockContainer = ({
  personalChargerId: id,
  connectorLock,
}: Props) => {
  const { t } = useTranslation();
  // A missing value counts as unlocked, so Save then stays disabled until the switch is turned on.
  const stored = Boolean(connectorLock);
  const [isLocked, setIsLocked] = useState(stored);
  const [update, { isLoading }] = useUpdatePersonalChargePointMutation();
  const saveAndGoBack = useSaveAndGoBack((error) => {
    // A failure without a response has no status, and 0 has no entry, so the callback returns
    // undefined and the general message shows. It must not return null, which would suppress the
    // toast.
    const text = REFUSALS[toRequestError(error).response?.status ?? 0];
    return text && t(text);
  });
  return (
    <SettingsPage>
      <WithHint hint={t('personalAssets:configuration.settings.switch-texts.connector-lock')}>
        <SwitchRow
          size="L"
          title={t('personalAssets:configuration.settings.description.connector-lock-switch')}
          isOn={isLocked}
          onToggle={setIsLocked}
        />
      </WithHint>
      <SaveButton
        disabled={isLocked === stored}
        isLoading={isLoading}
        onPress={() => saveAndGoBack(() => update({ id, payload: { connector_lock: isLocked } }))}
      />
    </SettingsPage>
  );
};
