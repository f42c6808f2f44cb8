import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Icon, Item, useTheme } from '@/design_system';
import { TimeInput } from '@/platform/time_input/TimeInput';
import type { MinuteInterval } from '@/platform/time_input/types';

import { getTimeAsString } from '../formatting/getTimeAsString';
import { useDateTimeFormat } from '../operator_formats/useDateTimeFormat';
import { useFocusCallbacks } from '../screen_container/useFocusCallbacks';

interface Props {
  /** Only the time of day is shown and changed. */
  dateTime: Date;
  onChange: (dateTime: Date) => void;
  customTitle?: (time: string) => string;
  minuteInterval?: MinuteInterval;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A row that shows a time, and opens the device's own way to choose another. */
export const TimePicker = ({ dateTime, onChange, customTitle, minuteInterval = 1, disabled, style }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { formatTime } = useDateTimeFormat();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  useFocusCallbacks({ onBlur: close });

  const toggle = () => {
    if (!disabled) setIsOpen(!isOpen);
  };
  const time = formatTime(getTimeAsString(dateTime));
  const title = customTitle?.(time) ?? `${t('session:start.pricing.dynamic-optimised.end-time-label')}: ${time}`;

  return (
    <View style={style}>
      <Item
        title={title}
        leftElement={<Icon icon="clock" />}
        rightElement={<Icon icon={isOpen ? 'x' : 'plus'} size="M" />}
        onPress={toggle}
        aria-expanded={isOpen}
        style={{ opacity: disabled ? 0.5 : 1 }}
      />
      {isOpen && (
        <TimeInput
          value={dateTime}
          minuteInterval={minuteInterval}
          textColor={theme.colorTextNormal}
          themeVariant={theme.theme === 'LIGHT' ? 'light' : 'dark'}
          onChange={onChange}
          onClose={close}
        />
      )}
    </View>
  );
};
