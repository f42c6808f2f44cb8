import { useEffect } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

interface Ring {
  opacity: number;
  /** The ring's scale while the halo stands still. */
  rest: number;
  /** The scale at which a pulse begins; without it, the ring's current one. */
  from?: number;
  to: number;
  /** Milliseconds from `from` to `to`. */
  duration: number;
}

const RINGS: readonly Ring[] = [
  { opacity: 0.2, rest: 1, from: 0.9, to: 1, duration: 2200 },
  { opacity: 0.1, rest: 0.7, to: 0.95, duration: 2400 },
  { opacity: 0.1, rest: 0.7, to: 0.9, duration: 2800 },
];

interface Props {
  shouldPulse?: boolean;
  /** The halo's shape and colour. */
  style?: StyleProp<ViewStyle>;
}

const PulsingRing = ({ ring, shouldPulse, style }: Props & { ring: Ring }) => {
  const { opacity, rest, from, to, duration } = ring;
  const scale = useSharedValue(shouldPulse ? (from ?? rest) : rest);
  useEffect(() => {
    if (shouldPulse) {
      if (from !== undefined) scale.set(from);
      scale.set(withRepeat(withTiming(to, { duration, easing: Easing.linear }), -1, true));
    } else {
      cancelAnimation(scale);
      scale.set(withTiming(rest));
    }
  }, [shouldPulse, scale, rest, from, to, duration]);
  const grown = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  return <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, style, { opacity }, grown]} />;
};

/** Rings behind a home charger's picture that breathe while it waits for something. */
export const HomeChargerPulse = ({ shouldPulse = false, style }: Props) =>
  RINGS.map((ring, index) => <PulsingRing key={index} ring={ring} shouldPulse={shouldPulse} style={style} />);
