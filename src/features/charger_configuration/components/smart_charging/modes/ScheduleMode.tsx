/*
 * Edits a daily charging window with an optional target and, where costs can be tracked, the
 * prices inside and outside that window. The time pickers, switches and price inputs all work on
 * one form, and the watched flags decide which cost controls are shown. Hiding a control here only
 * affects the display; the payload is built from the form's data on submit.
 */
import { useWatch } from 'react-hook-form';
import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useTheme } from '@/design_system';

import { canTrackCost } from '../../../data/smart_charging/formDefaults';
import { arePricesShown } from '../../../data/smart_charging/formSchemas';
import { ControllerWithLabel } from '../controls/ControllerWithLabel';
import { LabelTimePicker } from '../controls/LabelTimePicker';
import { TargetCharge } from '../controls/TargetCharge';
import { WindowPrices } from '../controls/WindowPrices';
import { ModeFormFrame } from '../ModeFormFrame';
import { type ModeFormProps, useModeForm } from '../useModeForm';

const TEXTS = 'personalAssets:configuration';

export const ScheduleMode = (props: ModeFormProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const modeForm = useModeForm(props);
  // Taken from the form hook and not from props: the hook keeps the currency of the first render
  // and saves prices with it, so the sign shown beside them has to come from the same one.
  const { form, profileCurrency } = modeForm;
  // Watched so that a change to either flag renders this again. Adding solar removes the cost
  // switch, and arePricesShown decides from both flags whether the price inputs appear.
  const [with_solar, with_track_cost] = useWatch({ control: form.control, name: ['with_solar', 'with_track_cost'] });
  return (
    <ModeFormFrame of={modeForm}>
      <View style={{ flexDirection: 'row', gap: theme.spacingS }}>
        <LabelTimePicker
          form={form}
          controlName="start_time"
          label={t(`${TEXTS}.schedule.off-peak-charging.start-time`)}
          style={{ flex: 1 }}
        />
        <LabelTimePicker
          form={form}
          controlName="end_time"
          label={t(`${TEXTS}.schedule.off-peak-charging.end-time`)}
          style={{ flex: 1 }}
        />
      </View>
      <TargetCharge of={modeForm} />
      {canTrackCost(props, profileCurrency) && !with_solar && (
        <ControllerWithLabel
          form={form}
          controlName="with_track_cost"
          title={t(`${TEXTS}.settings.switch-texts.track_cost`)}
          description={t(`${TEXTS}.settings.switch-texts.track_cost_description`)}
        />
      )}
      {profileCurrency && arePricesShown({ with_solar, with_track_cost }) && (
        <WindowPrices form={form} currency={profileCurrency} />
      )}
    </ModeFormFrame>
  );
};
