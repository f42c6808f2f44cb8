/*
 * Groups a control and its muted text in one view with a small gap. A missing or empty hint adds
 * no text element, so no gap is left below the control.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Typography, useTheme } from '@/design_system';

/** A control with its explanation below. */
export const WithHint = ({ hint, children }: { hint?: string; children: ReactNode }) => {
  const { theme } = useTheme();
  return (
    <View style={{ gap: theme.spacingXS }}>
      {children}
      {hint ? (
        <Typography type="bodySmall" style={{ color: theme.colorTextMuted, marginHorizontal: theme.spacingXS }}>
          {hint}
        </Typography>
      ) : null}
    </View>
  );
};
