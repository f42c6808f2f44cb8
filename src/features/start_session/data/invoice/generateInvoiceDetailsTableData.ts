import type { InvoiceDetails } from '@/backend_client';

import { calculateInvoiceFields } from './calculateInvoiceFields';

/** The saved details as rows to read. */
export const generateInvoiceDetailsTableData = (invoice: InvoiceDetails) =>
  Object.values(calculateInvoiceFields(invoice))
    .filter(({ isVisible }) => isVisible)
    .map(({ label, options, defaultValue = '' }) => ({
      header: label.replace(/^\*+|\*+$/g, ''),
      text: Array.isArray(options)
        ? (options.find(({ value }) => value === defaultValue)?.label ?? '')
        : String(defaultValue),
    }));
