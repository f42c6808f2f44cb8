import type { ReactNode } from 'react';

export type SelectValue = string | number;

export interface SelectItem<Value extends SelectValue = string> {
  label: string | number;
  /** Has to differ from the values of all other items in the list. */
  value: Value;
  /** Drawn before the label, such as a flag. */
  icon?: () => ReactNode;
  /** The search finds the item by this text, too. */
  additionalSearchText?: string;
  testID?: string;
}
