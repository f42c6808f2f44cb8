/*
 * Offers the locations that the charger's offer for the current mode lists among its defaults, and
 * stores the pick in the form's location field; an absent offer leaves the select without items.
 */
import { useTranslation } from '@/app/localisation/useTranslation';

import { offerOf } from '../../../data/smart_charging/Edited';
import type { ModeForm } from '../useModeForm';
import { ChoiceSelect } from './ChoiceSelect';

export const LocationPicker = ({ of: { form, personalCharger, mode } }: { of: ModeForm }) => {
  const { t } = useTranslation();
  return (
    <ChoiceSelect
      form={form}
      name="location"
      label={t('personalAssets:configuration.settings.select-texts.location')}
      options={offerOf(personalCharger, mode)?.defaults?.locations}
    />
  );
};
