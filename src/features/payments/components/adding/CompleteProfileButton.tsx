import type { StyleProp, ViewStyle } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { Button, useTheme } from '@/design_system';
import { verificationPages } from '@/features/auth/data/verification/verificationPages';
import { useProfileStatuses } from '@/features/profile/data/useProfileStatuses';
import { rtlChevronIcon } from '@/shared/chevron/rtlChevronIcons';

/** Leads to what the operator still wants to know of the user, if anything. Its stack must contain `ProfileVerify`. */
export const CompleteProfileButton = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const navigation = useAppNavigation();
  const { pages } = verificationPages(useProfileStatuses());
  if (pages.length === 0) return null;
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
