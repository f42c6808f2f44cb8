/*
 * Draws a line one point thick as a top border; the caller's style comes last and wins.
 */
import { View, type ViewProps } from 'react-native';

import { useTheme } from '../../theme/useTheme';

export const Separator = ({ style, ...view }: ViewProps) => {
  const { theme } = useTheme();
  return <View {...view} style={[{ width: '100%', borderTopWidth: 1, borderTopColor: theme.color3 }, style]} />;
};
