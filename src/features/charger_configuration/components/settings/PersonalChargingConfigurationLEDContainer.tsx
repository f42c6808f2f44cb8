/*
 * Offers three brightness levels for a charger's light, while the stored value may be another
 * number. `levelOf` finds the level to open with, the select works with its intensity as text, and
 * Save sends it as a number again.
 */
import { useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { ChargerId } from '@/backend_client';
import { Select } from '@/design_system';

import { SaveButton } from './SaveButton';
import { SettingsPage } from './SettingsPage';
import { useSaveSetting } from './useSaveSetting';

const TEXTS = 'personalAssets:configuration.settings';
const HIGH = { intensity: 50, name: 'high' } as const;
const LEVELS = [{ intensity: 5, name: 'low' }, { intensity: 20, name: 'medium' }, HIGH] as const;

/**
 * Takes the first level not below the stored value, so `LEVELS` must stay in ascending order: 12
 * gives 20, and 80 passes them all and falls back to `HIGH`. Undefined becomes NaN, fails each
 * comparison and ends at `HIGH` too.
 */
const levelOf = (stored: number | undefined) => LEVELS.find(({ intensity }) => Number(stored) <= intensity) ?? HIGH;

interface Props {
  personalChargerId: ChargerId;
  lightIntensity?: number;
  installerMode?: boolean;
}

export const PersonalChargingConfigurationLEDContainer = ({
  personalChargerId,
  lightIntensity,
  installerMode,
}: Props) => {
  const { t } = useTranslation();
  // Save compares this with the exact stored value: a stored 12 opens as 20, with Save already
  // enabled.
  const [chosen, setChosen] = useState(String(levelOf(lightIntensity).intensity));
  const { save, isSaving } = useSaveSetting(personalChargerId, installerMode);
  return (
    <SettingsPage>
      <Select
        label={t(`${TEXTS}.input.led`)}
        items={LEVELS.map(({ intensity, name }) => ({
          value: String(intensity),
          label: t(`${TEXTS}.select-texts.${name}`),
        }))}
        value={chosen}
        setValue={setChosen}
      />
      <SaveButton
        disabled={chosen === String(lightIntensity)}
        isLoading={isSaving}
        onPress={() => save({ light_intensity: Number(chosen) })}
      />
    </SettingsPage>
  );
};
