/*
 * Edits the settings for charging from solar energy: the shared solar fields and, if the charger's
 * solar settings allow it, a switch for using all generated energy.
 */
import { useTranslation } from '@/app/localisation/useTranslation';

import { ControllerWithLabel } from '../controls/ControllerWithLabel';
import { SolarFields } from '../controls/SolarFields';
import { ModeFormFrame } from '../ModeFormFrame';
import { type ModeFormProps, useModeForm } from '../useModeForm';

export const SolarMode = (props: ModeFormProps) => {
  const { t } = useTranslation();
  // The hook also returns the charger's solar settings, which is where the flag that shows the
  // switch comes from.
  const modeForm = useModeForm(props);
  return (
    <ModeFormFrame of={modeForm}>
      <SolarFields form={modeForm.form} />
      {modeForm.shouldDisplayUseAllGeneratedSolar && (
        <ControllerWithLabel
          form={modeForm.form}
          controlName="use_all_generated_solar"
          title={t('personalAssets:configuration.settings.title.use_generated_solar')}
          description={t('personalAssets:configuration.solar.use_generated_solar_hlp')}
        />
      )}
    </ModeFormFrame>
  );
};
