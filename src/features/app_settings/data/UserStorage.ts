import { Storage, storedText } from '@/app/storage/Storage';
import { StorageKeyEnum } from '@/app/storage/StorageKeyEnum';

/** The user's own preferences on this device. */
export const UserStorage = {
  ...Storage,

  /** The language, with the operator's own wording if it has one: "de-x-pelumo". */
  getUserLanguage: (): string | null => storedText(StorageKeyEnum.USER_LOCALE),
  setUserLanguage: (language: string): void => Storage.set(StorageKeyEnum.USER_LOCALE, language),
  deleteUserLanguage: (): void => Storage.delete(StorageKeyEnum.USER_LOCALE),

  getUserTheme: (): string | null => storedText(StorageKeyEnum.USER_THEME),
  setUserTheme: (theme: string): void => Storage.set(StorageKeyEnum.USER_THEME, theme),

  /** Messages are wanted until the user says no. */
  getUserShouldSeeOneSignalMessages: (): boolean =>
    Storage.getKey(StorageKeyEnum.USER_SHOULD_SEE_ONE_SIGNAL_MESSAGES) !== false,
  setUserShouldSeeOneSignalMessages: (shouldSee: boolean): void =>
    Storage.set(StorageKeyEnum.USER_SHOULD_SEE_ONE_SIGNAL_MESSAGES, shouldSee),
};
