import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Typography, useTheme } from '@/design_system';

interface Props {
  title: string;
  titleTestID?: string;
  children: ReactNode;
}

export const ProfileSection = ({ title, titleTestID, children }: Props) => {
  const { theme } = useTheme();
  return (
    <View style={{ gap: theme.spacingS }}>
      <Typography type="h2" heading={2} testID={titleTestID}>
        {title}
      </Typography>
      {children}
    </View>
  );
};
