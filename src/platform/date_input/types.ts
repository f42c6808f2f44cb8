export interface DateInputProps {
  value: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  /** Names the field to a screen reader, where the system has no name for it. */
  label: string;
  /** The language of the months: an iPhone would write them in English, as it doesn't know the app's language. */
  language: string;
  textColor: string;
  themeVariant: 'dark' | 'light';
  onChange: (date: Date) => void;
  /** The user has closed the dialog, with or without a choice. Wheels and fields never call it. */
  onClose: () => void;
}
