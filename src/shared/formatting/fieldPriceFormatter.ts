import type { Currency, LocalizationSettings, PriceFieldsFormatter } from '@/backend_client';

import { formatPrice } from './formatPrice';
import { separatorsOf } from './separatorsOf';

/** A tariff's price field, or a pattern itself. */
export type PriceField = keyof PriceFieldsFormatter;

/** Writes an amount in the pattern that the operator has chosen for this field. */
export const fieldPriceFormatter = (patterns: PriceFieldsFormatter, localisation: LocalizationSettings) => {
  const separators = separatorsOf(localisation);
  return (
    amount: number,
    currency: Currency | undefined,
    field: PriceField = 'formatter',
    additionalText = '',
    inMinors = false,
  ): string =>
    formatPrice(amount, currency, { ...separators, patternField: patterns[field], additionalText, inMinors });
};
