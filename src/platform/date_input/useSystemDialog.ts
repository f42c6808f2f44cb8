import { type AndroidNativeProps, DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent } from 'react';

interface Question extends Omit<AndroidNativeProps, 'mode' | 'onChange' | 'onValueChange' | 'onDismiss'> {
  mode: 'date' | 'time';
  onChange: (answer: Date) => void;
  onClose: () => void;
}

/** Android asks for a day or a time in a dialog of its own, open as long as its caller is drawn. */
export const useSystemDialog = ({ mode, onChange, onClose, ...question }: Question): void => {
  const close = useEffectEvent(onClose);
  const choose = useEffectEvent((answer: Date) => {
    onChange(answer);
    onClose();
  });
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      ...question,
      mode,
      onValueChange: (_event, answer) => choose(answer),
      onDismiss: () => close(),
    }),
  );
  useEffect(() => {
    open();
    return () => void DateTimePickerAndroid.dismiss(mode);
  }, [mode]);
};
