import type { ChangeEvent } from 'react';

import type { TimeInputProps } from './types';

const timeOfDay = (date: Date) =>
  [date.getHours(), date.getMinutes()].map((part) => `${part}`.padStart(2, '0')).join(':');

/** The browser's own field. What isn't a whole time yet, or lies between the steps, changes nothing. */
export const TimeInput = ({ value, minuteInterval, textColor, themeVariant, onChange }: TimeInputProps) => {
  const change = ({ target }: ChangeEvent<HTMLInputElement>) => {
    const [hours, minutes] = target.value.split(':').map(Number);
    if (hours === undefined || minutes === undefined || !target.validity.valid) return;
    const time = new Date(value);
    time.setHours(hours, minutes);
    onChange(time);
  };
  return (
    <input
      type="time"
      defaultValue={timeOfDay(value)}
      // The steps count from `min`, else from the first value.
      min="00:00"
      step={minuteInterval * 60}
      onChange={change}
      style={{
        alignSelf: 'center',
        padding: 12,
        border: 0,
        background: 'transparent',
        color: textColor,
        colorScheme: themeVariant,
        fontFamily: 'system-ui, sans-serif',
        fontSize: 24,
      }}
    />
  );
};
