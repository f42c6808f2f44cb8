import type { BankDetails } from '@/backend_client';

/** Looks for values: the record has its fields before the user has filled in any. */
export const hasValidBankDetails = (bankDetails: BankDetails | null | undefined): boolean =>
  Object.values(bankDetails ?? {}).some((value) => (value ?? '') !== '');
