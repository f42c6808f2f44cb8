import type { StyleProp, ViewStyle } from 'react-native';

import { Select } from '@/design_system';
import { getTimeAsString } from '@/shared/formatting/getTimeAsString';
import { useDateTimeFormat } from '@/shared/operator_formats/useDateTimeFormat';

interface Props {
  label: string;
  /** Only its time of day is shown and changed. */
  dateTime: Date;
  onChange: (dateTime: Date) => void;
  style?: StyleProp<ViewStyle>;
}

const HALF_HOURS = Array.from({ length: 48 }, (_, index) => index * 30);

/** For browsers, whose own list has every minute. */
export const HalfHourSelect = ({ label, dateTime, onChange, style }: Props) => {
  const { formatTime } = useDateTimeFormat();
  const chosen = dateTime.getHours() * 60 + dateTime.getMinutes();
  const timeAt = (minutes: number) => {
    const time = new Date(dateTime);
    time.setHours(0, minutes);
    return time;
  };
  // A time that was stored elsewhere may lie between the half hours.
  const offered = [...new Set([...HALF_HOURS, chosen])].sort((one, other) => one - other);
  return (
    <Select
      label={label}
      items={offered.map((minutes) => ({ value: minutes, label: formatTime(getTimeAsString(timeAt(minutes))) }))}
      value={chosen}
      setValue={(minutes) => onChange(timeAt(minutes))}
      style={style}
    />
  );
};
