/*
 * Presents two boolean form fields as a single choice of how solar energy is used. The watched
 * flags are translated into a choice for the select, and a new choice is translated back into both
 * flags. Which choices appear depends on the mode and on a flag from the parent, and the extra
 * solar fields show only for 'with_solar'.
 */
import { useWatch } from 'react-hook-form';

import type { TextKey } from '@/app/localisation/TextKey';
import { useTranslation } from '@/app/localisation/useTranslation';
import { Select } from '@/design_system';

import { canAddSolar, type SolarChoice, solarChoiceOf, solarFlagsOf } from '../../../data/smart_charging/solarDefaults';
import { WithHint } from '../../settings/WithHint';
import type { SmartForm } from '../useModeForm';
import { SolarFields } from './SolarFields';

const TEXTS = 'personalAssets:configuration';

/**
 * The order here is the order in the select. 'none' has no hint, so nothing is explained while it
 * is chosen.
 */
const CHOICES: { value: SolarChoice; label: TextKey; hint?: TextKey }[] = [
  { value: 'none', label: `${TEXTS}.settings.select-texts.none` },
  {
    value: 'with_solar',
    label: `${TEXTS}.settings.switch-texts.use_solar`,
    hint: `${TEXTS}.settings.switch-texts.use_solar_hlp`,
  },
  {
    value: 'use_all_generated_solar',
    label: `${TEXTS}.settings.title.use_generated_solar`,
    hint: `${TEXTS}.solar.use_generated_solar_hlp`,
  },
];

interface Props {
  form: SmartForm;
  shouldDisplayUseAllGeneratedSolar: boolean;
  mode: string;
}

/** Whether solar energy is added to a mode. */
export const SharedSolarSectionView = ({ form, shouldDisplayUseAllGeneratedSolar, mode }: Props) => {
  const { t } = useTranslation();
  const [with_solar, use_all_generated_solar] = useWatch({
    control: form.control,
    name: ['with_solar', 'use_all_generated_solar'],
  });
  // Derived on each render and not kept in state, so the select can't drift from the form's flags.
  const choice = solarChoiceOf({ with_solar, use_all_generated_solar });
  // Both flags are written for each choice. Setting only one would leave the other from the
  // previous choice, for example when moving from 'with_solar' to 'use_all_generated_solar'.
  const choose = (chosen: SolarChoice) => {
    const flags = solarFlagsOf(chosen);
    form.setValue('with_solar', flags.with_solar);
    form.setValue('use_all_generated_solar', flags.use_all_generated_solar);
  };
  const isOffered = {
    none: true,
    with_solar: canAddSolar(mode),
    use_all_generated_solar: shouldDisplayUseAllGeneratedSolar,
  };
  const offered = CHOICES.filter(({ value }) => isOffered[value]);
  // 'none' is offered in each case, so a length of 1 means there is nothing to choose and the
  // whole section is left out.
  if (offered.length === 1) return null;
  const hint = CHOICES.find(({ value }) => value === choice)?.hint;
  return (
    <>
      <WithHint hint={hint && t(hint)}>
        <Select
          label={t(`${TEXTS}.settings.select-texts.use_solar_energy`)}
          items={offered.map(({ value, label }) => ({ value, label: t(label) }))}
          value={choice}
          setValue={choose}
        />
      </WithHint>
      {choice === 'with_solar' && <SolarFields form={form} />}
    </>
  );
};
