/*
 * Collects a location, a departure time and an amount of energy for charging at the lowest cost.
 * Location and time are fields of the form, while the amount is kept in the range state of the
 * form hook. Both reach the payload when the shared frame's form is submitted.
 */
import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Slider, Typography, useTheme } from '@/design_system';

import { CHARGER_VALUE_MAX, CHARGER_VALUE_MIN } from '../../../data/smart_charging/formDefaults';
import { LabelTimePicker } from '../controls/LabelTimePicker';
import { LocationPicker } from '../controls/LocationPicker';
import { ModeFormFrame } from '../ModeFormFrame';
import { type ModeFormProps, useModeForm } from '../useModeForm';

/** Charges an amount in the cheapest hours of the exchange before the driver leaves. */
export const AutoOptmisedForLowestCost = (props: ModeFormProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const modeForm = useModeForm(props);
  // The range is a pair because other modes use a lower and an upper end. This mode has a single
  // thumb: it shows the lower end and writes both alike, so moving it to 30 gives [30, 30].
  const { form, range, setRange } = modeForm;
  // Used twice, as the visible text and as the slider's accessible name, since the slider has no
  // label of its own here.
  const target = t('personalAssets:configuration.settings.switch-texts.target_charge_description');
  return (
    <ModeFormFrame of={modeForm}>
      <View style={{ flexDirection: 'row', gap: theme.spacingXS }}>
        <View style={{ flex: 1, marginTop: 10 }}>
          <LocationPicker of={modeForm} />
        </View>
        <LabelTimePicker
          form={form}
          controlName="target_departure_time"
          label={t('personalAssets:configuration.schedule.charging-profile.leave-by-time')}
          style={{ flex: 1 }}
        />
      </View>
      <Typography>{target}</Typography>
      <Slider
        aria-label={target}
        minimumValue={CHARGER_VALUE_MIN}
        maximumValue={CHARGER_VALUE_MAX}
        value={range[0]}
        onValueChange={(kWh) => setRange([Number(kWh), Number(kWh)])}
      />
    </ModeFormFrame>
  );
};
