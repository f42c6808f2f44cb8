import { getMobileSDK } from '@/app/backend/mobileSdk';
import { inTurn } from '@/app/cache/inTurn';
import { TENANT_SLANG_SUFFIX, toServerLanguage } from '@/app/localisation/languageTags';
import { isRightToLeft, loadTexts, showTexts } from '@/app/localisation/texts';
import type { AppDispatch } from '@/app/state/AppDispatch';
import { userStay } from '@/app/state/userStay';
import { Storage } from '@/app/storage/Storage';
import type { GlobalSettings, LanguageTag } from '@/backend_client';
import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';
import { setRTLEnabled } from '@/platform/layout_direction/setRTLEnabled';
import { restartApp } from '@/platform/restart/restartApp';

import { setUserLanguage } from '../settingsSlice';
import { UserStorage } from '../UserStorage';
import { mapLocale, toEnabledLanguageOptions } from './languageOptions';
import { isOfferedLanguage } from './languagesLabels';

interface LanguageChange {
  language: LanguageTag;
  /** Whether to write the language into the signed-in user's profile too. */
  shouldUpdateServerLanguage: boolean;
  /** Names the operator's own wording of the texts. */
  customLocaleCode: string | null;
  dispatch: AppDispatch;
}

let latestChoice: string | undefined;

const changeUserLanguage = async (change: LanguageChange): Promise<void> => {
  const { language, shouldUpdateServerLanguage, customLocaleCode, dispatch } = change;
  const hasOwnWording = customLocaleCode && isOfferedLanguage(language);
  const appLocale = hasOwnWording ? `${language}${TENANT_SLANG_SUFFIX}${customLocaleCode}` : language;

  const stay = userStay.signal();
  latestChoice = appLocale;
  await loadTexts(appLocale);
  // Another language was chosen while these texts were on their way.
  if (latestChoice !== appLocale) return;

  const locale = toServerLanguage(language) as LanguageTag;
  getMobileSDK().setLanguage(locale);
  UserStorage.setUserLanguage(appLocale);
  showTexts(appLocale);
  dispatch(setUserLanguage(appLocale));

  // The profile may be the next user's by now.
  const keepInProfile = async () => stay.aborted || getMobileSDK().profile().updateProfile({ payload: { locale } });
  if (shouldUpdateServerLanguage) await inTurn('profile', keepInProfile);

  // A device that can't keep the language would find the old one at each start, and restart for ever.
  const isKept = Storage.outlastsRun && UserStorage.getUserLanguage() === appLocale;
  if (!isKept) return;
  const isLaidOut = isRightToLeft(appLocale) === isRTLEnabled();
  // Set even if the layout fits: only a phone's very first start follows the phone's language, all others this setting.
  setRTLEnabled(isRightToLeft(appLocale));
  if (!isLaidOut) restartApp();
};

type OperatorLanguages = GlobalSettings['translations'] & { dispatch: AppDispatch };

/** A language that the user has chosen and the operator still offers stays; else the operator's default comes in. */
const changeSystemDefaultLanguage = async (operator: OperatorLanguages): Promise<void> => {
  const { defaultLanguage, enabledLanguages, customLocaleCode, dispatch } = operator;
  const stored = UserStorage.getUserLanguage();
  if (stored && (enabledLanguages as string[]).includes(toServerLanguage(stored))) return;
  await changeUserLanguage({
    language: defaultLanguage,
    shouldUpdateServerLanguage: false,
    customLocaleCode,
    dispatch,
  });
};

/** Keeps the texts, the stored language, the store and the backend's answers in one language. */
export const AppSettingsService = {
  mapLocale,
  toEnabledLanguageOptions,
  changeUserLanguage,
  changeSystemDefaultLanguage,
};
