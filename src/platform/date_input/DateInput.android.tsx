import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent } from 'react';

import type { DateInputProps } from './types';

/** The system's calendar, open as long as this is drawn. */
export const DateInput = ({ value, minimumDate, maximumDate, onChange, onClose }: DateInputProps) => {
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      mode: 'date',
      value,
      minimumDate,
      maximumDate,
      onValueChange: (_event, date) => {
        onChange(date);
        onClose();
      },
      onDismiss: onClose,
    }),
  );
  useEffect(() => {
    open();
    return () => void DateTimePickerAndroid.dismiss('date');
  }, []);
  return null;
};
