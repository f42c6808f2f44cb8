import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { useTheme } from '@/design_system';
import { hexToRgba } from '@/design_system/components/map_markers/hexToRgba';

interface Props {
  currentStep: number;
  totalSteps: number;
}

const HEIGHT = 6;
const GROWTH = { duration: 500 };

/** How far the user has come in a row of steps. */
export const ProgressBar = ({ currentStep, totalSteps }: Props) => {
  const { theme } = useTheme();
  const percentage = (100 * currentStep) / totalSteps;
  const width = useSharedValue(0);
  useEffect(() => width.set(withTiming(percentage, GROWTH)), [percentage, width]);
  const growing = useAnimatedStyle(() => ({ width: `${width.get()}%` }));

  return (
    <View
      accessible
      role="progressbar"
      aria-label={`${currentStep} / ${totalSteps}`}
      aria-valuemin={0}
      aria-valuemax={totalSteps}
      aria-valuenow={currentStep}
      style={{ width: '100%', height: HEIGHT, backgroundColor: hexToRgba(theme.colorPrimary, 0.4) }}
    >
      <Animated.View
        style={[
          {
            height: HEIGHT,
            backgroundColor: theme.colorPrimary,
            borderTopEndRadius: theme.roundnessBorderRadius,
            borderBottomEndRadius: theme.roundnessBorderRadius,
          },
          growing,
        ]}
      />
    </View>
  );
};
