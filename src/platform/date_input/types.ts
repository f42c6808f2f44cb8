export interface DateInputProps {
  value: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  /** Names the field to a screen reader, where the system has no name for it. */
  label: string;
  /** Writes the months of wheels: an iPhone would take English, as it knows of no other language here. */
  language: string;
  textColor: string;
  themeVariant: 'dark' | 'light';
  onChange: (date: Date) => void;
  /** The user has finished, with or without a choice. Only a dialog tells. */
  onClose: () => void;
}
