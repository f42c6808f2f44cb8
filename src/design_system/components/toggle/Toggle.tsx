import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

import { getGradientProps } from '../../theme/getGradientProps';
import { useTheme } from '../../theme/useTheme';
import { ChoiceRow, type ChoiceProps } from '../choice_row/ChoiceRow';

const SIZES = {
  L: { track: { width: 48, height: 24 }, knob: 32, dot: 28, row: 'componentSizeL' },
  M: { track: { width: 40, height: 16 }, knob: 24, dot: 20, row: 'componentSizeM' },
} as const;

/** How far the knob stands out above and below its track. */
const OVERHANG = 4;

interface Props extends ChoiceProps {
  onPress?: (checked: boolean) => void;
  size?: keyof typeof SIZES;
}

export const Toggle = ({ checked = false, disabled = false, onPress, size = 'L', ...row }: Props) => {
  const { theme, GradientComponent } = useTheme();
  const { track, knob, dot, row: rowHeight } = SIZES[size];

  const position = useSharedValue(0);
  useEffect(() => {
    position.set(withTiming(checked ? 1 : 0, { duration: 200 }));
  }, [checked, position]);
  const travel = (track.width - knob) * (isRTLEnabled() ? -1 : 1);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: position.get() * travel }] }));

  return (
    <ChoiceRow
      {...row}
      role="switch"
      checked={checked}
      disabled={disabled}
      onPress={() => onPress?.(!checked)}
      minHeight={theme[rowHeight]}
    >
      <View style={[track, { borderRadius: 27, backgroundColor: disabled ? theme.color2 : theme.color3 }]}>
        <Animated.View
          style={[
            {
              position: 'absolute',
              top: -OVERHANG,
              start: 0,
              width: knob,
              height: knob,
              borderRadius: knob / 2,
              backgroundColor: theme.colorBase,
            },
            slide,
          ]}
        >
          <View
            style={{
              flex: 1,
              borderRadius: knob / 2,
              borderWidth: 2,
              borderColor: disabled && !checked ? theme.color3 : theme.colorTextNormal,
              backgroundColor: disabled ? theme.color1 : theme.color3,
              opacity: disabled && checked ? 0.5 : 1,
            }}
          >
            {checked && GradientComponent && (
              <GradientComponent
                {...getGradientProps(theme)}
                style={{ width: dot, height: dot, borderRadius: dot / 2 }}
              />
            )}
          </View>
        </Animated.View>
      </View>
    </ChoiceRow>
  );
};
