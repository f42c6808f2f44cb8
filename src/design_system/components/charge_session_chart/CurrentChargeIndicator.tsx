import { useState } from 'react';
import { type LayoutRectangle, View } from 'react-native';

import { useTheme } from '../../theme/useTheme';
import { CHART_HEIGHT } from '../chart_maths/chartHeight';
import type { ChartPosition } from '../chart_maths/placeReadings';
import { DataPoint, DOT_RADIUS } from '../chart_parts/DataPoint';
import { Typography } from '../typography/Typography';
import { placeTimeBox } from './placeTimeBox';

const HALO_RADIUS = 20;

interface Props extends ChartPosition {
  time: string;
  value: string;
  /** The width of the drawing area. */
  width: number;
}

/** Marks a reading with its time and its value. */
export const CurrentChargeIndicator = ({ x, y, time, value, width }: Props) => {
  const { theme } = useTheme();
  const [box, setBox] = useState<Pick<LayoutRectangle, 'width' | 'height'>>({ width: 0, height: 0 });
  const [valueWidth, setValueWidth] = useState(0);
  const place = placeTimeBox({ x, y, box, chartWidth: width });

  return (
    <>
      <View
        style={{
          position: 'absolute',
          start: x - HALO_RADIUS,
          top: y - HALO_RADIUS,
          width: 2 * HALO_RADIUS,
          height: 2 * HALO_RADIUS,
          borderRadius: HALO_RADIUS,
          backgroundColor: theme.colorPrimary,
          opacity: 0.2,
        }}
      />
      <DataPoint x={x} y={y} />
      <View
        style={{
          position: 'absolute',
          start: x - 1,
          width: 2,
          height: CHART_HEIGHT,
          backgroundColor: theme.colorTextNormal,
        }}
      />
      <View
        onLayout={({ nativeEvent }) => setBox(nativeEvent.layout)}
        style={{
          position: 'absolute',
          start: place.x,
          top: place.y,
          // Hidden until it is measured: only then is its place known.
          opacity: box.width > 0 ? 1 : 0,
          minWidth: 44,
          padding: theme.spacingXS / 2,
          borderWidth: 1,
          borderRadius: 6,
          borderColor: theme.colorTextNormal,
          backgroundColor: theme.colorBase,
        }}
      >
        <Typography type="tiny" bold textAlign="center" numberOfLines={1}>
          {time}
        </Typography>
      </View>
      <Typography
        type="tiny"
        bold
        textAlign="center"
        numberOfLines={1}
        onLayout={({ nativeEvent }) => setValueWidth(nativeEvent.layout.width)}
        style={{
          position: 'absolute',
          // Centred on the reading, unless that would leave the chart.
          ...(x + valueWidth / 2 + DOT_RADIUS < width
            ? { start: Math.max(0, x - valueWidth / 2) }
            : { end: DOT_RADIUS }),
          // Leaves room for a dot at the top of the scale.
          bottom: CHART_HEIGHT + Math.max(theme.spacingXS / 2, DOT_RADIUS - y),
        }}
      >
        {value}
      </Typography>
    </>
  );
};
