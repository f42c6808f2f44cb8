import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, useWindowDimensions } from 'react-native';

import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

export const SlideIn = ({ isMoving, children }: { isMoving: boolean; children: ReactNode }) => {
  const { width } = useWindowDimensions();
  const [away] = useState(() => new Animated.Value(isMoving ? 1 : 0));
  useEffect(() => {
    const slide = Animated.timing(away, {
      toValue: 0,
      duration: 300,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false,
    });
    slide.start();
    return () => slide.stop();
  }, [away]);
  const translateX = away.interpolate({ inputRange: [0, 1], outputRange: [0, isRTLEnabled() ? -width : width] });
  return <Animated.View style={{ flex: 1, transform: [{ translateX }] }}>{children}</Animated.View>;
};
