import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';

import type { DateInputProps } from './types';

const dayOf = (date: Date | undefined) => date && format(date, 'yyyy-MM-dd');

/** The browser's own field. What isn't a whole date yet, or lies outside the limits, changes nothing. */
export const DateInput = ({
  value,
  minimumDate,
  maximumDate,
  label,
  textColor,
  themeVariant,
  onChange,
}: DateInputProps) => (
  <input
    type="date"
    required
    aria-label={label}
    defaultValue={dayOf(value)}
    // Without a limit, a half typed year would count as a date.
    min={dayOf(minimumDate) ?? '1000-01-01'}
    max={dayOf(maximumDate)}
    onChange={({ target }) => {
      if (target.validity.valid) onChange(parseISO(target.value));
    }}
    style={{
      alignSelf: 'center',
      padding: 12,
      border: 0,
      background: 'transparent',
      color: textColor,
      colorScheme: themeVariant,
      font: '20px system-ui',
    }}
  />
);
