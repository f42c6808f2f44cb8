import DateTimePicker from '@react-native-community/datetimepicker';

import type { DateInputProps } from './types';

/** Wheels that stand on the screen; each turn of a wheel counts. */
export const DateInput = ({
  value,
  minimumDate,
  maximumDate,
  language,
  textColor,
  themeVariant,
  onChange,
}: DateInputProps) => (
  <DateTimePicker
    {...{ value, minimumDate, maximumDate, textColor, themeVariant }}
    mode="date"
    locale={language}
    display="spinner"
    onValueChange={(_event, date) => onChange(date)}
    style={{ maxWidth: '100%' }}
  />
);
