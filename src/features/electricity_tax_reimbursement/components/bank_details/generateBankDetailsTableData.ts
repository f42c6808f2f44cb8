import { textOr } from '@/app/localisation/texts';
import type { BankDetails } from '@/backend_client';

/** The backend says which fields there are, and in which order. */
export const generateBankDetailsTableData = (bankDetails: BankDetails | undefined) =>
  Object.entries(bankDetails ?? {}).map(([type, value]) => ({
    type,
    header: textOr(`profile:label.${type}`, type),
    text: String(value ?? ''),
  }));
