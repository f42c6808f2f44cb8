import { View } from 'react-native';

import { useTheme } from '../../theme/useTheme';
import { CHART_HEIGHT } from '../chart_maths/chartHeight';
import { Typography } from '../typography/Typography';
import type { FormattedChartTime } from './FormattedChartTime';

/** Stands below the drawing area. */
export const LabelsAxisX = ({ startTime, midTime, endTime }: FormattedChartTime) => {
  const { theme } = useTheme();
  return (
    <View
      style={{
        position: 'absolute',
        top: CHART_HEIGHT + theme.spacingXS / 2,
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
