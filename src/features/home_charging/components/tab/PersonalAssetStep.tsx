import { View } from 'react-native';

import { Typography, useTheme } from '@/design_system';

interface Props {
  stepNumber: number;
  title: string;
  children: string;
}

const CIRCLE = {
  minWidth: 30,
  minHeight: 30,
  borderRadius: 15,
  alignItems: 'center',
  justifyContent: 'center',
} as const;

export const PersonalAssetStep = ({ stepNumber, title, children }: Props) => {
  const { theme } = useTheme();
  return (
    <View style={{ flexDirection: 'row', alignItems: 'flex-start', gap: theme.spacingS }}>
      <View style={[CIRCLE, { backgroundColor: theme.color2 }]}>
        <Typography type="h2">{stepNumber}</Typography>
      </View>
      <View style={{ flexShrink: 1, gap: theme.spacingXS }}>
        <Typography>{title}</Typography>
        <Typography type="bodySmall">{children}</Typography>
      </View>
    </View>
  );
};
