/*
 * Draws a line of height 1 across the drawing area, centred on half of its height, where half of
 * the maximum lies.
 */
import { View } from 'react-native';

import { useTheme } from '../../theme/useTheme';
import { CHART_HEIGHT } from '../chart_maths/chartHeight';

export const ChartMidSeparator = () => {
  const { theme } = useTheme();
  return (
    <View
      style={{
        position: 'absolute',
        top: (CHART_HEIGHT - 1) / 2,
        width: '100%',
        height: 1,
        backgroundColor: theme.colorTextMuted,
      }}
    />
  );
};
