import type { InvoiceDetails } from '@/backend_client';
import { ALL_OTHER } from '@/features/operator_country/data/allOther';

import { calculateInvoiceFields } from './calculateInvoiceFields';

export const COUNTRY_FIELDS: readonly string[] = ['individual_country', 'company_country'];

/** The form's first values. If nothing names a country, it is the operator's. */
export const startingValues = (
  invoice: InvoiceDetails,
  operatorCountry: string | null | undefined,
): Record<string, string> => {
  const home = operatorCountry === ALL_OTHER ? undefined : operatorCountry;
  return Object.fromEntries(
    Object.entries(calculateInvoiceFields(invoice)).flatMap(([name, { defaultValue }]) => {
      const value = defaultValue || (COUNTRY_FIELDS.includes(name) ? home : undefined);
      return value && value !== 'null' ? [[name, String(value)]] : [];
    }),
  );
};
