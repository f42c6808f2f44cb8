/*
 * Draws nothing itself: mounting it opens Android's own dialog, and unmounting it dismisses that
 * dialog.
 */
import type { DateInputProps } from './types';
import { useSystemDialog } from './useSystemDialog';

export const DateInput = ({ value, minimumDate, maximumDate, onChange, onClose }: DateInputProps) => {
  useSystemDialog({ mode: 'date', value, minimumDate, maximumDate, onChange, onClose });
  return null;
};
