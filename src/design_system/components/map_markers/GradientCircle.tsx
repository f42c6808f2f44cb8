import { memo, type ReactNode, useId, useMemo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { Circle, Defs, LinearGradient, Stop, Svg } from '../../svg/svg';
import { getGradientProps } from '../../theme/getGradientProps';
import { useTheme } from '../../theme/useTheme';
import { gradientCircleDefaultSize } from './markerSizes';

interface Props {
  children?: ReactNode;
  /** Its width and height set the disc's size. */
  style?: ViewStyle;
}

const percent = (share: number) => `${100 * share}%`;

/** A disc in the theme's gradient. */
export const GradientCircle = memo(({ children, style }: Props) => {
  const { theme } = useTheme();
  // Each disc needs an id of its own: if two shared one, both would lose their colour when the first is hidden.
  const id = useId();
  const { colors, start, end } = useMemo(() => getGradientProps(theme), [theme]);
  const width = typeof style?.width === 'number' ? style.width : gradientCircleDefaultSize;
  const height = typeof style?.height === 'number' ? style.height : gradientCircleDefaultSize;

  return (
    <View style={[styles.disc, style]}>
      <Svg width={width} height={height} style={{ position: 'absolute' }}>
        <Defs>
          <LinearGradient id={id} x1={percent(start.x)} y1={percent(start.y)} x2={percent(end.x)} y2={percent(end.y)}>
            {colors.map((color, index) => (
              <Stop key={index} offset={percent(index / Math.max(1, colors.length - 1))} stopColor={color} />
            ))}
          </LinearGradient>
        </Defs>
        <Circle cx={width / 2} cy={height / 2} r={Math.min(width, height) / 2} fill={`url(#${id})`} />
      </Svg>
      {children}
    </View>
  );
});

const styles = StyleSheet.create({
  disc: {
    width: gradientCircleDefaultSize,
    height: gradientCircleDefaultSize,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: gradientCircleDefaultSize / 2,
  },
});
