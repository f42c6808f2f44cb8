import { useAuthNavigation } from '@/app/routes/useAppNavigation';
import { useAppSelector } from '@/app/state/hooks';
import { EmbeddedWebAppTrigger } from '@/backend_client';
import { selectUserLanguage, selectUserTheme } from '@/features/app_settings/data/settingsSlice';
import { selectOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';
import { openURL } from '@/platform/links/openURL';
import { useEmbeddedWebApp } from '@/shared/web_pages/useEmbeddedWebApp';

import { externalSignUpAddress } from '../../data/register/externalSignUpAddress';

/** Hands the user over to the operator's own sign-up: a page inside the app where there is one, else the browser. */
export const useExternalSignUp = () => {
  const navigation = useAuthNavigation();
  const appLanguage = useAppSelector(selectUserLanguage);
  const appTheme = useAppSelector(selectUserTheme);
  const operatorCountry = useAppSelector(selectOperatorCountry);
  const { shouldTrigger, trigger } = useEmbeddedWebApp();

  return async (url: string, email: string): Promise<void> => {
    if (shouldTrigger(EmbeddedWebAppTrigger.OnSignUp, { url })) {
      return trigger(EmbeddedWebAppTrigger.OnSignUp, { url, email, appLanguage, appTheme });
    }
    navigation.goBack();
    await openURL(externalSignUpAddress(url, email, operatorCountry)).catch(() => {});
  };
};
