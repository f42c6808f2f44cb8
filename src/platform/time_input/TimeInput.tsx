import DateTimePicker from '@react-native-community/datetimepicker';

import type { TimeInputProps } from './types';

/** Wheels that stand on the screen; each turn of a wheel counts. */
export const TimeInput = ({ value, minuteInterval, textColor, themeVariant, onChange }: TimeInputProps) => (
  <DateTimePicker
    {...{ value, minuteInterval, textColor, themeVariant }}
    mode="time"
    display="spinner"
    // This makes the hours count to 24.
    locale="en_GB"
    onValueChange={(_event, time) => onChange(time)}
    style={{ maxWidth: '100%' }}
  />
);
