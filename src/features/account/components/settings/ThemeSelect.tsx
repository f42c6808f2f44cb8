import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Select } from '@/design_system';
import { useOwnedTimer } from '@/design_system/timers/useOwnedTimer';
import type { UserTheme } from '@/features/app_settings/data/settingsSlice';

interface Props {
  selectedTheme: UserTheme;
  themeOptions: { label: string; value: UserTheme }[];
  onThemeChange: (theme: UserTheme) => void;
  style?: StyleProp<ViewStyle>;
}

export const ThemeSelect = ({ selectedTheme, themeOptions, onThemeChange, style }: Props) => {
  const { t } = useTranslation();
  const [shown, setShown] = useState(selectedTheme);
  const timer = useOwnedTimer();
  const choose = (theme: UserTheme) => {
    setShown(theme);
    // The list closes first: a new theme draws the whole app anew.
    timer.start(() => onThemeChange(theme), 0);
  };
  return <Select label={t('settings:theme')} items={themeOptions} value={shown} setValue={choose} style={style} />;
};
