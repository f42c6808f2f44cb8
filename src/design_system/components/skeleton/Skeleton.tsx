import { useState, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useTheme } from '../../theme/useTheme';
import { SkeletonHighlight } from './SkeletonHighlight';

interface Props {
  height: number;
  /** As wide as its parent allows when missing. */
  width?: number;
  borderRadius?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A placeholder for content that is still being loaded. */
export const Skeleton = ({ height, width, borderRadius, style, children }: Props) => {
  const { theme } = useTheme();
  const [measuredWidth, setMeasuredWidth] = useState(0);
  const sweptWidth = width ?? measuredWidth;

  return (
    <View
      onLayout={({ nativeEvent }) => {
        // Only the first width counts: a later change would start the sweep again.
        if (measuredWidth === 0) setMeasuredWidth(nativeEvent.layout.width);
      }}
      style={[
        {
          height,
          width,
          overflow: 'hidden',
          borderRadius: borderRadius ?? theme.roundnessBorderRadius,
          backgroundColor: theme.color1,
        },
        style,
      ]}
    >
      {children}
      {sweptWidth > 0 && <SkeletonHighlight key={sweptWidth} width={sweptWidth} height={height} />}
    </View>
  );
};
