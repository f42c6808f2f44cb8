/*
 * Loops an animation in which a bar half as wide as the window crosses a half-transparent strip of
 * the same colour. In each round the bar first waits out of sight on the left, then runs until it
 * has left on the right; the strip clips it at both ends.
 */
import { useWindowDimensions, View } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';

import { useTheme } from '@/design_system';

/**
 * In milliseconds: a round takes 125 + 250 = 375, and the bar waits for the first 100 × 125 / 375
 * = 33.3 % of it.
 */
const PAUSE = 125;
const SWEEP = 250;

/** A strip over which a bar runs from the left to the right, for as long as something loads. */
export const LoadingProgressBar = () => {
  const { theme } = useTheme();
  const { width } = useWindowDimensions();
  // In a window 400 wide the bar is 200 wide and starts at −200, so its right edge just touches
  // the strip.
  const outside = { transform: [{ translateX: -width / 2 }] };
  return (
    <View style={{ width, height: 2.5, overflow: 'hidden' }}>
      <Animated.View
        style={{
          width: width / 2,
          height: '100%',
          backgroundColor: theme.colorPrimary,
          borderRadius: theme.roundnessBorderRadius,
          animationName: {
            '0%': outside,
            [`${(100 * PAUSE) / (PAUSE + SWEEP)}%`]: outside,
            '100%': { transform: [{ translateX: width }] },
          },
          animationDuration: PAUSE + SWEEP,
          animationTimingFunction: cubicBezier(0, 0.5, 1, 0.5),
          animationIterationCount: 'infinite',
        }}
      />
      <View
        style={{
          position: 'absolute',
          width: '100%',
          height: '100%',
          opacity: 0.5,
          backgroundColor: theme.colorPrimary,
        }}
      />
    </View>
  );
};
