import Animated, { type CSSAnimationKeyframes } from 'react-native-reanimated';

import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

import { useTheme } from '../../theme/useTheme';

interface Props {
  /** The width of the placeholder that it sweeps over. */
  width: number;
  height: number;
}

const PAUSE = 800;
const SWEEP = 1150;
/** The band's width, in widths of the placeholder. */
const BAND = 2.05;

/** Moves along the reading direction, then pauses; no JavaScript runs meanwhile. */
const sweepOver = (width: number): CSSAnimationKeyframes => {
  const forward = isRTLEnabled() ? -width : width;
  const outside = { transform: [{ translateX: -BAND * forward }] };
  return {
    '0%': outside,
    [`${(100 * PAUSE) / (PAUSE + SWEEP)}%`]: outside,
    '100%': { transform: [{ translateX: forward }] },
  };
};

export const SkeletonHighlight = ({ width, height }: Props) => {
  const { theme, GradientComponent } = useTheme();
  return (
    <Animated.View
      style={{
        width: BAND * width,
        opacity: 0.5,
        animationName: sweepOver(width),
        animationDuration: PAUSE + SWEEP,
        animationTimingFunction: 'ease-in-out',
        animationIterationCount: 'infinite',
      }}
    >
      {GradientComponent && (
        <GradientComponent
          colors={[theme.color1, theme.color2, theme.color1]}
          start={{ x: 0, y: 0.5 }}
          end={{ x: 1, y: 0.5 }}
          style={{ width: BAND * width, height }}
        />
      )}
    </Animated.View>
  );
};
