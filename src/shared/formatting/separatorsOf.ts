import type { LocalizationSettings, SeparatorName } from '@/backend_client';

import { NumberSeparators } from './NumberSeparators';

export interface Separators {
  decimalSeparator?: string;
  thousandsSeparator?: string;
}

const separatorOf = (name: SeparatorName | null | undefined) => (name ? NumberSeparators[name] : undefined);

/** What the operator's settings put between digits; a name that isn't known sets none. */
export const separatorsOf = ({ decimal_separator, thousands_separator }: LocalizationSettings): Separators => ({
  decimalSeparator: separatorOf(decimal_separator),
  thousandsSeparator: separatorOf(thousands_separator),
});
