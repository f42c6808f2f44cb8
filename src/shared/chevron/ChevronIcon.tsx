import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { Icon } from '@/design_system';
import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

import { rtlChevronIcon } from './rtlChevronIcons';

interface Props {
  /** From 0, pointing on, to 1, pointing down. */
  progress: SharedValue<number>;
}

export const ChevronIcon = ({ progress }: Props) => {
  const quarterTurn = isRTLEnabled() ? -90 : 90;
  const turning = useAnimatedStyle(() => ({ transform: [{ rotate: `${progress.get() * quarterTurn}deg` }] }));
  return (
    <Animated.View style={turning}>
      <Icon icon={rtlChevronIcon} size="S" />
    </Animated.View>
  );
};
