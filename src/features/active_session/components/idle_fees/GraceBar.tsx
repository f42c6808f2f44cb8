import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { useTheme } from '@/design_system';

const HEIGHT = 8;
const CHANGE = { duration: 500 };

/** How much of the grace period is left. */
export const GraceBar = ({ backgroundColor, percent }: { backgroundColor: string; percent: number }) => {
  const { theme } = useTheme();
  const width = useSharedValue(percent);
  useEffect(() => width.set(withTiming(percent, CHANGE)), [percent, width]);
  const fill = useAnimatedStyle(() => ({ width: `${width.get()}%` }));
  return (
    // Hidden from screen readers, as the minutes are in the text below.
    <View
      aria-hidden
      style={{ borderRadius: HEIGHT, overflow: 'hidden', backgroundColor: theme.overlayBackgroundColor }}
    >
      <Animated.View style={[{ height: HEIGHT, backgroundColor }, fill]} />
    </View>
  );
};
