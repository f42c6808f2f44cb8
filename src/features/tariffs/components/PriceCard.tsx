import { View, type ViewProps } from 'react-native';

import { useTheme } from '@/design_system';

export const PriceCard = ({ style, ...view }: ViewProps) => {
  const { theme } = useTheme();
  return (
    <View
      {...view}
      style={[
        {
          gap: theme.spacingXS,
          padding: theme.spacingS,
          borderRadius: theme.roundnessBorderRadius,
          backgroundColor: theme.color1,
        },
        style,
      ]}
    />
  );
};
