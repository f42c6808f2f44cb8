/*
 * Leaves the choice of a time to a dialog opened through a shared hook, so it renders nothing
 * itself.
 */
import { useSystemDialog } from '../date_input/useSystemDialog';
import type { TimeInputProps } from './types';

export const TimeInput = ({ value, minuteInterval, onChange, onClose }: TimeInputProps) => {
  useSystemDialog({ mode: 'time', is24Hour: true, value, minuteInterval, onChange, onClose });
  return null;
};
