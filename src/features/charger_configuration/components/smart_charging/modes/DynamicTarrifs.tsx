/*
 * Edits the price threshold, tariff and charging target of a mode with changing prices, behind the
 * postcode check. The threshold is kept outside the form: until the driver moves the slider it is
 * a computed default, and the value of the current render is passed to the form hook for saving.
 * The form is created outside the postcode gate, so the postcode input can use it before the other
 * controls appear.
 */
import { useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Slider, Typography } from '@/design_system';

import { offerOf } from '../../../data/smart_charging/Edited';
import { getPriceThreshholdDefault } from '../../../data/smart_charging/formDefaults';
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
  const { min, max, steps } = useElectricitySettings(props.profileCurrency);
  // Keeps the props of the first render, so a refreshed charger or session doesn't shift the
  // default threshold while the form is open.
  const [opened] = useState(props);
  // Undefined means the slider hasn't been moved. Until then the default is worked out again when
  // min or max change, as they do when the price settings arrive after the first render. Moves are
  // rounded to two decimals, so 0.30000000000000004 is kept as 0.3.
  const [chosenThreshold, setChosenThreshold] = useState<number>();
  const priceThreshold = chosenThreshold ?? getPriceThreshholdDefault(opened, { min, max });
  const modeForm = useModeForm(props, priceThreshold);
  const { form } = modeForm;
  // False while a session is edited, so the tariff can be changed only on the charger's standing
  // setting.
  const tariffs = !props.session && offerOf(props.personalCharger, props.mode)?.dynamic_tariffs;
  return (
    <PostCodeInput of={modeForm}>
      <ModeFormFrame of={modeForm}>
        {tariffs && tariffs.length > 0 && (
          <ChoiceSelect
            form={form}
            name="dynamic_octopus_rates_integration_id"
            label={t(`${TEXTS}.settings.select-texts.dynamic_tariffs`)}
            options={tariffs}
          />
        )}
        <Typography>{t(`${TEXTS}.settings.title.price_threshold`)}</Typography>
        <Slider
          aria-label={t(`${TEXTS}.settings.title.price_threshold`)}
          minimumValue={min}
          maximumValue={max}
          step={steps}
          value={priceThreshold}
          onValueChange={(price) => setChosenThreshold(Number(Number(price).toFixed(2)))}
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
