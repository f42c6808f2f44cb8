import { type ReactNode, useState } from 'react';
import { View, type ViewProps } from 'react-native';

import { useTheme } from '../../theme/useTheme';
import { CHART_HEIGHT } from '../chart_maths/chartHeight';
import { DOT_RADIUS } from './DataPoint';

interface Props extends Omit<ViewProps, 'children'> {
  /** Says for screen readers what the drawing shows: its texts alone are loose numbers. */
  label: string;
  /** Draws the chart in the measured width; not called before that is known. */
  children: (width: number) => ReactNode;
}

/** The drawing area between two lines, with room for the texts that stand outside it. */
export const ChartFrame = ({ label, children, style, ...view }: Props) => {
  const { theme } = useTheme();
  const [width, setWidth] = useState(0);
  return (
    <View
      role="img"
      accessible
      aria-label={label}
      {...view}
      style={[{ width: '100%', paddingTop: theme.spacingS, paddingBottom: theme.spacingS + DOT_RADIUS }, style]}
    >
      <View
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={{ borderTopWidth: 1, borderBottomWidth: 1, borderColor: theme.colorTextMuted }}
      >
        <View style={{ height: CHART_HEIGHT }}>{width > 0 && children(width)}</View>
      </View>
    </View>
  );
};
