/*
 * Edits one time field of a mode's form in steps of half an hour. The field's Date goes to a
 * picker that suits the platform, and the changed Date goes back into the form.
 */
import { useController } from 'react-hook-form';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Typography, useTheme } from '@/design_system';
import { operatingSystem } from '@/platform/device/operatingSystem';
import { TimePicker } from '@/shared/time_picker/TimePicker';

import type { SmartForm } from '../useModeForm';
import { HalfHourSelect } from './HalfHourSelect';

interface Props {
  form: SmartForm;
  controlName: 'start_time' | 'end_time' | 'target_departure_time';
  label: string;
  style?: StyleProp<ViewStyle>;
}

export const LabelTimePicker = ({ form: { control }, controlName, label, style }: Props) => {
  const { theme } = useTheme();
  const { field } = useController({ control, name: controlName });
  // A field without a time renders nothing, as both pickers need a Date to start from. The return
  // has to stay below the hooks, which must run on each render.
  if (!field.value) return null;
  if (operatingSystem === 'web')
    return <HalfHourSelect label={label} dateTime={field.value} onChange={field.onChange} style={style} />;
  return (
    <View role="group" aria-label={label} style={[{ gap: theme.spacingXS }, style]}>
      <Typography>{label}</Typography>
      <TimePicker dateTime={field.value} onChange={field.onChange} customTitle={(time) => time} minuteInterval={30} />
    </View>
  );
};
