import type { ReactNode } from 'react';
import { View } from 'react-native';

import { getSpacing, type Spacing } from '../../theme/Spacing';
import { useTheme } from '../../theme/useTheme';

interface Props {
  size?: Spacing;
  children?: ReactNode;
  testId?: string;
}

/** Keeps the same distance above and below its children. */
export const SpacingComponent = ({ size = 'XS', children, testId }: Props) => {
  const { theme } = useTheme();
  return (
    <View style={{ paddingVertical: getSpacing(theme, size) }} testID={testId}>
      {children}
    </View>
  );
};
