import { Storage, storedFlag, storedNumber, storedText } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';
import type { CountryCode } from '@/backend_client';

/** After a sign-out only the country is kept, not whether the user chose it nor how many there were. */
export const OperatorStorage = {
  ...Storage,

  getOperatorCountry: (): CountryCode | undefined => storedText(StorageKeyEnum.OPERATOR_COUNTRY) || undefined,
  setOperatorCountry: (country: CountryCode): void => Storage.set(StorageKeyEnum.OPERATOR_COUNTRY, country),
  clearOperatorCountry: (): void => Storage.delete(StorageKeyEnum.OPERATOR_COUNTRY),

  getHasSkippedOperatorSetup: (): boolean => storedFlag(StorageKeyEnum.HAS_SKIPPED_OPERATOR_SETUP),
  setHasSkippedOperatorSetup: (hasSkipped: boolean): void =>
    Storage.set(StorageKeyEnum.HAS_SKIPPED_OPERATOR_SETUP, hasSkipped ? 1 : 0),

  getOperatorCountriesListLength: (): number | null => storedNumber(StorageKeyEnum.OPERATOR_COUNTRIES_LIST_LENGTH),
  setOperatorCountriesListLength: (length: number): void =>
    Storage.set(StorageKeyEnum.OPERATOR_COUNTRIES_LIST_LENGTH, length),
};
