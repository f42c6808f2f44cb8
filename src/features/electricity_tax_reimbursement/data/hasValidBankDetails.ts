import type { BankDetails } from '@/backend_client';

/** The record has its fields before the user has filled in any. */
export const hasValidBankDetails = (bankDetails: BankDetails | null | undefined): boolean =>
  Object.values(bankDetails ?? {}).some((value) => (value ?? '') !== '');
