/** An hour's equal parts. */
export type MinuteInterval = 1 | 2 | 3 | 4 | 5 | 6 | 10 | 12 | 15 | 20 | 30;

export interface TimeInputProps {
  value: Date;
  minuteInterval: MinuteInterval;
  textColor: string;
  themeVariant: 'dark' | 'light';
  onChange: (time: Date) => void;
  /** The user has closed the dialog, with or without a choice. Wheels and fields never call it. */
  onClose: () => void;
}
