import { Storage, storedFlag } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';

/** Whether a guest has accepted the terms on this device. Only a sign-out deletes it. */
export const TermsStorage = {
  ...Storage,
  getTermsAccepted: (): boolean => storedFlag(StorageKeyEnum.TERMS_ACCEPTED),
  setTermsAccepted: (): void => Storage.set(StorageKeyEnum.TERMS_ACCEPTED, true),
};
