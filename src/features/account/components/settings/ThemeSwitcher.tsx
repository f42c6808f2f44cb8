import type { StyleProp, ViewStyle } from 'react-native';

import { themeConfiguration } from '@/app/brand/brandConfiguration';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector } from '@/app/state/hooks';
import { ThemeEnum } from '@/backend_client';
import { selectUserTheme, THEME_SYSTEM_VARIANT } from '@/features/app_settings/data/settingsSlice';
import { useThemeChange } from '@/features/app_settings/data/theme/useThemeChange';
import { useSettings } from '@/features/operator_settings/data/useSettings';

import { ThemeSelect } from './ThemeSelect';

const hasBothPalettes = [themeConfiguration.light, themeConfiguration.dark].every(
  (palette) => Object.keys(palette ?? {}).length > 0,
);

/** Renders nothing where the brand has only one look, or the operator fixes it. */
export const ThemeSwitcher = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { t } = useTranslation();
  const selectedTheme = useAppSelector(selectUserTheme);
  const { handleThemeChange } = useThemeChange();
  const isUsersChoice = useSettings().theme === ThemeEnum.USERSELECTED;

  if (!hasBothPalettes || !isUsersChoice) return null;
  return (
    <ThemeSelect
      selectedTheme={selectedTheme}
      themeOptions={[
        { label: t('settings:themes.system'), value: THEME_SYSTEM_VARIANT },
        { label: t('settings:themes.light'), value: ThemeEnum.LIGHT },
        { label: t('settings:themes.dark'), value: ThemeEnum.DARK },
      ]}
      onThemeChange={handleThemeChange}
      style={style}
    />
  );
};
