import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Typography, useTheme } from '@/design_system';

/** A part of the summary under a heading of its own. */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => {
  const { theme } = useTheme();
  return (
    <View style={{ gap: theme.spacingXS }}>
      <Typography type="bodyBig" bold heading={2}>
        {title}
      </Typography>
      {children}
    </View>
  );
};
