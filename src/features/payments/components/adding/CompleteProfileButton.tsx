import type { StyleProp, ViewStyle } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { Button, useTheme } from '@/design_system';
import { rtlChevronIcon } from '@/shared/chevron/rtlChevronIcons';

/** The stack that it stands in must hold `ProfileVerify`. */
export const CompleteProfileButton = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const navigation = useAppNavigation();
  return (
    <Button
      rightIcon={rtlChevronIcon}
      onPress={() => navigation.navigate('ProfileVerify')}
      style={[{ marginBottom: theme.spacingS }, style]}
    >
      {t('notice:complete-account')}
    </Button>
  );
};
