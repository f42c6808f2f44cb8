import type { LocalizationSettings } from '@/backend_client';

import { NumberSeparators } from './NumberSeparators';

export interface Separators {
  decimalSeparator?: string;
  thousandsSeparator?: string;
}

/** What the operator's settings put between digits; a name that isn't known sets none. */
export const separatorsOf = ({ decimal_separator, thousands_separator }: LocalizationSettings): Separators => ({
  decimalSeparator: decimal_separator && NumberSeparators[decimal_separator],
  thousandsSeparator: thousands_separator && NumberSeparators[thousands_separator],
});
