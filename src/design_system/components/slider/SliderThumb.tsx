/*
 * Places one thumb on the track and turns keys and accessibility actions into moves. Both go
 * through `moveBy`, which gets the target from `stepFrom` and hands it to `onMove`; the slider
 * applies the limits there. The thumb's place then follows the `value` that comes back, by way of
 * `useGlide`.
 */
import type { ReactNode } from 'react';
import type { AccessibilityActionEvent, ViewProps } from 'react-native';
import { View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

import { getGradientProps } from '../../theme/getGradientProps';
import { useTheme } from '../../theme/useTheme';
import { THUMB_SIZE } from './sliderSizes';
import { ratioOf, stepFrom, type SliderRange } from './sliderValues';
import { useGlide } from './useGlide';

interface Props {
  value: number;
  range: SliderRange;
  /** How far the thumb can go, in points. */
  travel: number;
  isSliding: boolean;
  disabled: boolean;
  name?: string;
  /**
   * Gets the wanted value before any limit is applied; it may lie outside the range or be
   * infinite.
   */
  onMove: (value: number) => void;
  /** What stands above the thumb. */
  children: ReactNode;
}

/** How many steps each key moves the thumb; Home and End move it all the way. */
const KEYS: Partial<Record<string, number>> = {
  ArrowUp: 1,
  ArrowDown: -1,
  PageUp: 10,
  PageDown: -10,
  Home: -Infinity,
  End: Infinity,
};

/**
 * Left and right follow the layout direction: in right-to-left layouts ArrowLeft gives 1 and
 * ArrowRight -1. For a key without a meaning here the result is undefined, and `onKeyDown` leaves
 * the event alone.
 */
const stepsOfKey = (key: string): number | undefined => {
  const forward = isRTLEnabled() ? -1 : 1;
  if (key === 'ArrowRight') return forward;
  return key === 'ArrowLeft' ? -forward : KEYS[key];
};

export const SliderThumb = ({ value, range, travel, isSliding, disabled, name, onMove, children }: Props) => {
  const { theme, GradientComponent } = useTheme();
  const position = useGlide(ratioOf(value, range), isSliding);
  // `start` mirrors with the layout direction but `translateX` doesn't, so the sign has to turn
  // for right-to-left layouts.
  const distance = isRTLEnabled() ? -travel : travel;
  const place = useAnimatedStyle(() => ({ transform: [{ translateX: position.get() * distance }] }));

  const moveBy = (steps: number) => {
    // From 10 in steps of 1, PageUp asks for 20. Home and End ask for minus and plus infinity,
    // which `moveThumb` cuts to the least and greatest value this thumb may take.
    if (!disabled) onMove(stepFrom(value, steps, range));
  };
  const onKeyDown: ViewProps['onKeyDown'] = (event) => {
    const steps = stepsOfKey(event.nativeEvent.key);
    if (steps === undefined) return;
    // Without this a browser would also scroll the page on arrows, Page Down or End.
    event.preventDefault();
    moveBy(steps);
  };
  const onAction = ({ nativeEvent }: AccessibilityActionEvent) =>
    moveBy(nativeEvent.actionName === 'increment' ? 1 : -1);

  return (
    <Animated.View style={[{ position: 'absolute', start: 0, width: THUMB_SIZE, height: THUMB_SIZE }, place]}>
      {children}
      <View
        accessible
        role="slider"
        tabIndex={disabled ? -1 : 0}
        aria-label={name}
        aria-disabled={disabled}
        aria-valuemin={range.minimumValue}
        aria-valuemax={range.maximumValue}
        aria-valuenow={value}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={onAction}
        onKeyDown={onKeyDown}
        style={{
          flex: 1,
          borderRadius: THUMB_SIZE / 2,
          borderWidth: disabled ? 0 : 2,
          // Keeps the browser's focus ring clear of the border.
          outlineOffset: 2,
          borderColor: theme.colorTextNormal,
          backgroundColor: disabled ? theme.color2 : theme.colorPrimary,
        }}
      >
        {!disabled && GradientComponent && (
          <GradientComponent {...getGradientProps(theme)} style={{ flex: 1, borderRadius: 15 }} />
        )}
      </View>
    </Animated.View>
  );
};
