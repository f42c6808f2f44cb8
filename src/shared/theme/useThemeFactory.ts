import { useMemo } from 'react';
import { useColorScheme } from 'react-native';

import { fontsConfiguration, themeConfiguration } from '@/app/brand/brandConfiguration';
import { useAppSelector } from '@/app/state/hooks';
import { themeFactory } from '@/design_system/theme/themeFactory';
import { selectUserTheme } from '@/features/app_settings/data/settingsSlice';

/** The brand's theme in the colours that the user, or the device, wants now. */
export const useThemeFactory = () => {
  // The device's own colours aren't in the store: when they change, this draws anew, and the selector is asked again.
  useColorScheme();
  const userTheme = useAppSelector(selectUserTheme);
  const theme = useMemo(
    () => themeFactory({ ...themeConfiguration, theme: userTheme }, fontsConfiguration),
    [userTheme],
  );
  return { theme };
};
