import { View } from 'react-native';

import { useTheme } from '../../theme/useTheme';
import type { ChartPosition } from '../chart_maths/placeReadings';

const RADIUS = 7;

/** A dot on a reading. */
export const DataPoint = ({ x, y }: ChartPosition) => {
  const { theme } = useTheme();
  return (
    <View
      style={{
        position: 'absolute',
        start: x - RADIUS,
        top: y - RADIUS,
        width: 2 * RADIUS,
        height: 2 * RADIUS,
        borderRadius: RADIUS,
        backgroundColor: theme.colorTextNormal,
      }}
    />
  );
};
