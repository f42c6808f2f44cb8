import { Pressable, StyleSheet } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';

import { useTheme } from '../../theme/useTheme';

interface Props {
  isDimmed?: boolean;
  onPress: () => void;
}

/** Covers the screen behind a sheet; a press on it closes the sheet. */
export const ModalOverlay = ({ isDimmed = true, onPress }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const color = theme.theme === 'LIGHT' ? 'rgba(255, 255, 255, 0.5)' : 'rgba(0, 0, 0, 0.5)';
  return (
    <Pressable
      role="button"
      aria-label={t('common:close')}
      tabIndex={-1}
      onPress={onPress}
      style={[StyleSheet.absoluteFill, { backgroundColor: isDimmed ? color : 'transparent' }]}
    />
  );
};
