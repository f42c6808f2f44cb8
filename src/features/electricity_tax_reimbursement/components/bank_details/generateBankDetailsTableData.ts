import type { TextKey } from '@/app/localisation/TextKey';
import { t } from '@/app/localisation/texts';
import type { BankDetails } from '@/backend_client';

/** The backend says which fields there are, and in which order. */
export const generateBankDetailsTableData = (bankDetails: BankDetails | undefined) =>
  Object.entries(bankDetails ?? {}).map(([type, value]) => ({
    type,
    header: t(`profile:label.${type}` as TextKey),
    text: String(value ?? ''),
  }));
