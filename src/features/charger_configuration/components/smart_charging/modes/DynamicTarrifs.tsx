import { useTranslation } from '@/app/localisation/useTranslation';
import { Slider, Typography } from '@/design_system';

import { offerOf } from '../../../data/smart_charging/Edited';
import { ChoiceSelect } from '../controls/ChoiceSelect';
import { LabelTimePicker } from '../controls/LabelTimePicker';
import { PostCodeInput } from '../controls/PostCodeInput';
import { TargetCharge } from '../controls/TargetCharge';
import { useElectricitySettings } from '../controls/useElectricitySettings';
import { ModeFormFrame } from '../ModeFormFrame';
import { type ModeFormProps, useModeForm } from '../useModeForm';

const TEXTS = 'personalAssets:configuration';

/** Charges while a dynamic tariff's price is below a threshold. */
export const DynamicTarrifs = (props: ModeFormProps) => {
  const { t } = useTranslation();
  const modeForm = useModeForm(props);
  const { form, priceThreshold, setPriceThreshold } = modeForm;
  const { min, max, steps } = useElectricitySettings(props.profileCurrency);
  const tariffs = offerOf(props.personalCharger, props.mode)?.dynamic_tariffs;
  return (
    <PostCodeInput of={modeForm}>
      <ModeFormFrame of={modeForm}>
        {tariffs?.length ? (
          <ChoiceSelect
            form={form}
            name="dynamic_octopus_rates_integration_id"
            label={t(`${TEXTS}.settings.select-texts.dynamic_tariffs`)}
            options={tariffs}
          />
        ) : null}
        <Typography>{t(`${TEXTS}.settings.title.price_threshold`)}</Typography>
        <Slider
          aria-label={t(`${TEXTS}.settings.title.price_threshold`)}
          minimumValue={min}
          maximumValue={max}
          step={steps}
          value={priceThreshold}
          onValueChange={(price) => setPriceThreshold(Number(Number(price).toFixed(2)))}
        />
        <TargetCharge of={modeForm}>
          <LabelTimePicker
            form={form}
            controlName="target_departure_time"
            label={t(`${TEXTS}.schedule.charging-profile.departure-time`)}
          />
        </TargetCharge>
      </ModeFormFrame>
    </PostCodeInput>
  );
};
