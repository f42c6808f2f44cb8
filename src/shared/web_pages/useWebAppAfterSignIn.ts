import { useEffect, useEffectEvent, useRef } from 'react';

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
  const { shouldTrigger, trigger, isLoading } = useEmbeddedWebApp();
  const isDue = shouldTrigger(EmbeddedWebAppTrigger.Login);
  const look = `${appLanguage} ${appTheme}`;
  const openedIn = useRef<string>(undefined);
  const open = useEffectEvent(() => void trigger(EmbeddedWebAppTrigger.Login, { appLanguage, appTheme }));
  useEffect(() => {
    if (!isDue) openedIn.current = undefined;
    // Waits for a page on its way: the profile's language often comes just then, and would open the page twice.
    else if (!isLoading && openedIn.current !== look) {
      openedIn.current = look;
      open();
    }
  }, [isDue, isLoading, look]);
};
