import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent } from 'react';

import type { TimeInputProps } from './types';

/** The system's dialog, open as long as this is drawn. */
export const TimeInput = ({ value, minuteInterval, onChange, onClose }: TimeInputProps) => {
  const close = useEffectEvent(onClose);
  const choose = useEffectEvent((time: Date) => {
    onChange(time);
    onClose();
  });
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      mode: 'time',
      is24Hour: true,
      value,
      minuteInterval,
      onValueChange: (_event, time) => choose(time),
      onDismiss: () => close(),
    }),
  );
  useEffect(() => {
    open();
    return () => void DateTimePickerAndroid.dismiss('time');
  }, []);
  return null;
};
