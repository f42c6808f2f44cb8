import { View } from 'react-native';

import { Icon, Typography, useTheme } from '@/design_system';

import type { PriceTile } from '../../data/periods/priceComponents';

/** A tile takes half a row, or a whole one if it has no neighbour. */
export const GenericTOUItem = ({ item: { icon, title, price } }: { item: PriceTile }) => {
  const { theme } = useTheme();
  return (
    <View
      style={{
        flexGrow: 1,
        flexBasis: '40%',
        alignItems: 'center',
        gap: theme.spacingXXS,
        padding: theme.spacingXS,
        borderRadius: theme.roundnessBorderRadius,
        backgroundColor: theme.colorBase,
      }}
    >
      <Icon icon={icon} size="S" />
      <Typography type="bodySmall" textAlign="center">
        {title}
      </Typography>
      <Typography bold textAlign="center">
        {price}
      </Typography>
    </View>
  );
};
