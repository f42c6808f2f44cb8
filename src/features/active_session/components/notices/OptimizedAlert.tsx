import { View } from 'react-native';

import { Icon, Typography, useTheme } from '@/design_system';
import { themedStyles } from '@/design_system/theme/themedStyles';

/** A notice about charging in the cheap hours. */
export const OptimizedAlert = ({ title, description }: { title: string; description: string }) => {
  const { theme } = useTheme();
  return (
    <View style={styles(theme).box}>
      <Icon icon="lightning-fill" size="L" iconColor={theme.colorPrimary} />
      <View style={{ flex: 1, gap: theme.spacingXXS }}>
        <Typography type="bodySmall" bold>
          {title}
        </Typography>
        <Typography type="bodySmall">{description}</Typography>
      </View>
    </View>
  );
};

const styles = themedStyles((theme) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.spacingS,
    padding: theme.spacingS,
    marginBottom: theme.spacingS,
    borderRadius: theme.roundnessBorderRadius,
    backgroundColor: theme.color1,
  },
}));
