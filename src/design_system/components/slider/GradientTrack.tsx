import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

import { getGradientProps } from '../../theme/getGradientProps';
import { useTheme } from '../../theme/useTheme';
import { THUMB_SIZE, TRACK_HEIGHT } from './sliderSizes';
import { useGlide } from './useGlide';

interface Props {
  /** The place of the thumb where the filled part begins, from 0 to 1; without it, the track's start. */
  from?: number;
  /** The place of the thumb where the filled part ends. */
  to: number;
  /** Points from the first place of a thumb to the last. */
  travel: number;
  isSliding: boolean;
}

const easing = Easing.out(Easing.quad);

/** The filled part of the track. To resize a gradient is expensive, so the gradient fades while a thumb slides. */
export const GradientTrack = ({ from, to, travel, isSliding }: Props) => {
  const { theme, GradientComponent } = useTheme();
  const start = useGlide(from ?? 0, isSliding);
  const end = useGlide(to, isSliding);
  const beforeFirst = from === undefined ? 0 : THUMB_SIZE / 2;
  const forward = isRTLEnabled() ? -1 : 1;
  const place = useAnimatedStyle(() => {
    const first = start.get() * travel + beforeFirst;
    return { width: end.get() * travel + THUMB_SIZE / 2 - first, transform: [{ translateX: first * forward }] };
  });

  const opacity = useSharedValue(0);
  useEffect(() => {
    opacity.set(
      isSliding ? withTiming(0, { duration: 150, easing }) : withDelay(50, withTiming(1, { duration: 300, easing })),
    );
  }, [isSliding, opacity]);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return (
    <Animated.View
      style={[
        {
          position: 'absolute',
          start: 0,
          height: TRACK_HEIGHT,
          borderRadius: TRACK_HEIGHT / 2,
          overflow: 'hidden',
          backgroundColor: theme.gradientPrimary[0],
        },
        place,
      ]}
    >
      {GradientComponent && (
        <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, fade]}>
          <GradientComponent {...getGradientProps(theme)} style={{ flex: 1 }} />
        </Animated.View>
      )}
    </Animated.View>
  );
};
