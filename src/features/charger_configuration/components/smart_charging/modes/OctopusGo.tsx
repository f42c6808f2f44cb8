/*
 * Edits an off-peak tariff and an optional charging target, shown once the postcode has been
 * accepted. The form is created outside that gate because the postcode input writes its errors to
 * the same form.
 */
import { useTranslation } from '@/app/localisation/useTranslation';

import { offerOf } from '../../../data/smart_charging/Edited';
import { ChoiceSelect } from '../controls/ChoiceSelect';
import { PostCodeInput } from '../controls/PostCodeInput';
import { TargetCharge } from '../controls/TargetCharge';
import { ModeFormFrame } from '../ModeFormFrame';
import { type ModeFormProps, useModeForm } from '../useModeForm';

/** Charges in a tariff's off-peak hours. */
export const OctopusGo = (props: ModeFormProps) => {
  const { t } = useTranslation();
  const modeForm = useModeForm(props);
  // A session edit gives false and an absent offer gives undefined; in both cases, as with an
  // empty list, the select is left out.
  const tariffs = !props.session && offerOf(props.personalCharger, props.mode)?.off_peak_tariffs;
  return (
    <PostCodeInput of={modeForm}>
      <ModeFormFrame of={modeForm}>
        {tariffs && tariffs.length > 0 && (
          <ChoiceSelect
            form={modeForm.form}
            name="off_peak_rates_integration_id"
            label={t('personalAssets:configuration.settings.select-texts.off_peak_tariffs')}
            options={tariffs}
          />
        )}
        <TargetCharge of={modeForm} />
      </ModeFormFrame>
    </PostCodeInput>
  );
};
