import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useTheme } from '../../theme/useTheme';
import { useTicks } from './useTicks';

/** Milliseconds of a blink, and of a step while the battery fills without a known charge. */
export const BLINK_TIMEOUT = 600;

interface Props {
  charged: boolean;
  isBlinking?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const BatterySlot = ({ charged, isBlinking = false, style }: Props) => {
  const { theme } = useTheme();
  const isLit = useTicks(isBlinking, BLINK_TIMEOUT) % 2 === 1;

  return (
    <View
      style={[
        {
          width: 28,
          flexShrink: 1,
          height: 52,
          borderRadius: 6,
          backgroundColor: charged || isLit ? theme.colorSuccess : theme.color2,
        },
        style,
      ]}
    />
  );
};
