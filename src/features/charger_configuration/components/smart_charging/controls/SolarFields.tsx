/*
 * Shows the two numeric solar settings, the current limit from the grid and the stable time, as
 * selects with a hint each.
 */
import { useTranslation } from '@/app/localisation/useTranslation';
import { FormSelect } from '@/shared/forms/FormSelect';

import { WithHint } from '../../settings/WithHint';
import type { SmartForm } from '../useModeForm';

/**
 * The form holds these values as strings: 30 with 'sec' becomes the value '30' and the label '30
 * sec'.
 */
const choices = (numbers: number[], unit: string) =>
  numbers.map((number) => ({ value: String(number), label: `${number} ${unit}` }));

/**
 * Each name is both the form field and part of its translation keys, so renaming one affects both.
 */
const FIELDS = [
  { name: 'max_current_from_grid_a', items: choices([0, 6, 8, 10, 12], 'A') },
  { name: 'solar_stable_time_sec', items: choices([30, 60, 120, 300, 600], 'sec') },
] as const;

export const SolarFields = ({ form }: { form: SmartForm }) => {
  const { t } = useTranslation();
  return FIELDS.map(({ name, items }) => (
    <WithHint key={name} hint={t(`personalAssets:configuration.solar.${name}_hlp`)}>
      <FormSelect form={form} name={name} items={items} label={t(`personalAssets:configuration.solar.${name}_lbl`)} />
    </WithHint>
  ));
};
