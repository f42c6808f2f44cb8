import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { useTheme } from '@/design_system';

/** The part of the window's height that the list has. */
export const LIST_SHARE = 0.6;
const FADING = { duration: 300 };

/** Fades a hint in while a list has more to show than fits, and out once the user scrolls. */
export const useScrollHint = () => {
  const { theme } = useTheme();
  const { height: windowHeight } = useWindowDimensions();
  const opacity = useSharedValue(1);
  const style = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: 10 * (1 - opacity.get()) }],
  }));
  // Hides the faded hint from screen readers too.
  const [isShown, setIsShown] = useState(false);
  const fade = (shows: boolean) => {
    setIsShown(shows);
    opacity.set(withTiming(shows ? 1 : 0, FADING));
  };

  return {
    style,
    isShown,
    onScroll: (offset: number) => fade(offset <= theme.spacingM),
    onContentSizeChange: (_width: number, height: number) => fade(height > LIST_SHARE * windowHeight),
  };
};
