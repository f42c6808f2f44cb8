import { StyleSheet, View } from 'react-native';

import { useTheme } from '../../theme/useTheme';
import { calculateTimestampIntervalPercentages } from '../chart_maths/calculateTimestampIntervalPercentages';
import type { ScheduleChartPoint } from '../chart_maths/ChartPoint';

/** Green where the schedule lets the car charge. */
export const ScheduleBars = ({ schedule }: { schedule: readonly ScheduleChartPoint[] }) => {
  const { theme } = useTheme();
  const shares = calculateTimestampIntervalPercentages(schedule.map(({ time }) => time));
  return (
    <View style={[StyleSheet.absoluteFill, { flexDirection: 'row' }]}>
      {shares.map((share, index) => (
        <View
          key={index}
          style={{
            width: `${share}%`,
            backgroundColor: schedule[index]?.type === 'charging' ? theme.colorSuccess30 : undefined,
          }}
        />
      ))}
    </View>
  );
};
