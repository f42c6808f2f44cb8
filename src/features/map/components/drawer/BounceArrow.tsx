/*
 * Draws a caret that fades in and out with showArrow and, while shown, moves between 4 below and 6
 * above its place. Hidden, it keeps its height and margins, so the content around it doesn't jump.
 */
import Animated from 'react-native-reanimated';

import { Icon, useTheme } from '@/design_system';

/**
 * In milliseconds. As the direction alternates, a full cycle takes two steps, 1400.
 */
const STEP = 700;

/** Hints that there is more below. */
export const BounceArrow = ({ showArrow }: { showArrow: boolean }) => {
  const { theme } = useTheme();
  return (
    <Animated.View
      style={[
        {
          height: 10,
          marginVertical: theme.spacingXS,
          alignItems: 'center',
          justifyContent: 'center',
          opacity: showArrow ? 1 : 0,
        },
        { transitionProperty: 'opacity', transitionDuration: STEP },
        showArrow && {
          animationName: { from: { transform: [{ translateY: 4 }] }, to: { transform: [{ translateY: -6 }] } },
          animationDuration: STEP,
          animationDirection: 'alternate',
          animationIterationCount: 'infinite',
        },
      ]}
    >
      <Icon icon="caret-up" size="M" />
    </Animated.View>
  );
};
