/*
 * Centres its content in a cell; a zero basis with equal growth gives the cells of one row equal
 * widths.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTheme } from '../../theme/useTheme';

export const LabelCell = ({ children }: { children: ReactNode }) => {
  const { theme } = useTheme();
  return (
    <View style={{ flexGrow: 1, flexBasis: 0, alignItems: 'center', padding: theme.spacingXS / 2 }}>{children}</View>
  );
};
