import { useEffect, useEffectEvent } from 'react';

import { useAppSelector } from '@/app/state/hooks';
import { EmbeddedWebAppTrigger } from '@/backend_client';
import { selectUserLanguage, selectUserTheme } from '@/features/app_settings/data/settingsSlice';

import { useEmbeddedWebApp } from './useEmbeddedWebApp';

/**
 * Opens the operator's app for users who have just signed in, as soon as it is due, and again when the language or
 * theme changes. No other change touches the page that the user is on.
 */
export const useWebAppAfterSignIn = (): void => {
  const appLanguage = useAppSelector(selectUserLanguage);
  const appTheme = useAppSelector(selectUserTheme);
  const { shouldTrigger, trigger } = useEmbeddedWebApp();
  const isDue = shouldTrigger(EmbeddedWebAppTrigger.Login);
  const open = useEffectEvent(() => void trigger(EmbeddedWebAppTrigger.Login, { appLanguage, appTheme }));
  useEffect(() => {
    if (isDue) open();
  }, [isDue, appLanguage, appTheme]);
};
