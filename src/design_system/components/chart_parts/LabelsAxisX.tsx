/*
 * Sets three texts in a row below the drawing area, the outer two at its ends. An empty text keeps
 * its element, so the others hold their places when one is missing.
 */
import { View } from 'react-native';

import { useTheme } from '../../theme/useTheme';
import { CHART_HEIGHT } from '../chart_maths/chartHeight';
import { Typography } from '../typography/Typography';
import { DOT_RADIUS } from './DataPoint';
import type { FormattedChartTime } from './FormattedChartTime';

/** Stands below the drawing area, clear of a dot on its bottom line. */
export const LabelsAxisX = ({ startTime, midTime, endTime }: FormattedChartTime) => {
  const { theme } = useTheme();
  // Being absolute, the row adds no height to its parent, which has to leave room for it.
  return (
    <View
      style={{
        position: 'absolute',
        top: CHART_HEIGHT + DOT_RADIUS + theme.spacingXXS,
        width: '100%',
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
      }}
    >
      {[startTime, midTime, endTime].map((text, index) => (
        <Typography key={index} type="tiny" style={{ color: theme.colorTextMuted }}>
          {text}
        </Typography>
      ))}
    </View>
  );
};
