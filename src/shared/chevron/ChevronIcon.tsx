/*
 * Draws the chevron that points on and turns it with a shared progress value until it points down.
 */
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { Icon } from '@/design_system';
import type { IconSize } from '@/design_system/components/icon/IconSize';
import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

import { rtlChevronIcon } from './rtlChevronIcons';

interface Props {
  /** From 0, pointing on, to 1, pointing down. */
  progress: SharedValue<number>;
  size?: IconSize;
}

export const ChevronIcon = ({ progress, size = 'S' }: Props) => {
  // The glyph points left in a right-to-left layout, so it has to turn the other way to end up
  // pointing down. Halfway, it stands at -45 instead of 45 degrees.
  const quarterTurn = isRTLEnabled() ? -90 : 90;
  const turning = useAnimatedStyle(() => ({ transform: [{ rotate: `${progress.get() * quarterTurn}deg` }] }));
  return (
    <Animated.View style={turning}>
      <Icon icon={rtlChevronIcon} size={size} />
    </Animated.View>
  );
};
