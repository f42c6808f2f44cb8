/*
 * Hands the theme's `color1`, and whether the user's setting is 'LIGHT', to the system's
 * navigation bar, at first and again whenever one of the two changes.
 */
import { useEffect } from 'react';

import { useAppSelector } from '@/app/state/hooks';
import { useTheme } from '@/design_system';
import { selectUserTheme } from '@/features/app_settings/data/settingsSlice';
import { setNavigationBarColor } from '@/platform/navigation_bar/setNavigationBarColor';

/** Keeps the bar below the app in the app's colours. */
export const useAndroidNativeBarStyle = (): void => {
  const { color1 } = useTheme().theme;
  const isLight = useAppSelector(selectUserTheme) === 'LIGHT';
  useEffect(() => setNavigationBarColor(color1, isLight), [color1, isLight]);
};
