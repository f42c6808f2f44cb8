/*
 * Draws a filled circle centred on a position by moving its box back by the radius: x 20 gives a
 * box from 13 to 27.
 */
import { View } from 'react-native';

import { useTheme } from '../../theme/useTheme';
import type { ChartPosition } from '../chart_maths/placeReadings';

/**
 * Also used by the frame and the axis texts to leave room for a dot.
 */
export const DOT_RADIUS = 7;

/** A dot on a reading. */
export const DataPoint = ({ x, y }: ChartPosition) => {
  const { theme } = useTheme();
  return (
    <View
      style={{
        position: 'absolute',
        start: x - DOT_RADIUS,
        top: y - DOT_RADIUS,
        width: 2 * DOT_RADIUS,
        height: 2 * DOT_RADIUS,
        borderRadius: DOT_RADIUS,
        backgroundColor: theme.colorTextNormal,
      }}
    />
  );
};
