import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Typography, useTheme } from '@/design_system';

/** A control with its explanation below. */
export const WithHint = ({
  hint,
  children,
  style,
}: {
  hint?: string;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}) => {
  const { theme } = useTheme();
  return (
    <View style={[{ gap: theme.spacingXS }, style]}>
      {children}
      {hint ? (
        <Typography type="bodySmall" style={{ color: theme.colorTextMuted, marginHorizontal: theme.spacingXS }}>
          {hint}
        </Typography>
      ) : null}
    </View>
  );
};
