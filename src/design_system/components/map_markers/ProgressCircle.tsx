import { type StyleProp, View, type ViewStyle } from 'react-native';

import { themeConfigurationSettings } from '@/app/brand/brandConfiguration';

import { Circle, Svg } from '../../svg/svg';
import { useTheme } from '../../theme/useTheme';
import { availabilityColors } from './availabilityColors';
import { calculatePointAvailability } from './calculatePointAvailability';
import { getAvailabilityOffsets } from './getAvailabilityOffsets';

interface Props {
  dataString: string;
  size: number;
  strokeWidth?: number;
  style?: StyleProp<ViewStyle>;
}

/** How many chargers are free, unknown and in use, clockwise from the top. */
export const ProgressCircle = ({ dataString, size, strokeWidth = 4, style }: Props) => {
  const { theme } = useTheme();
  const colors = availabilityColors(theme, themeConfigurationSettings);
  const { available, unknown } = calculatePointAvailability(dataString);
  const centre = size / 2;
  const radius = centre - strokeWidth;
  const circumference = 2 * Math.PI * radius;
  const { availableOffset, unknownOffset } = getAvailabilityOffsets(circumference, available, unknown);
  const ring = { cx: centre, cy: centre, r: radius, fill: 'none', strokeWidth };
  // A circle is drawn from its right side on.
  const arc = {
    ...ring,
    strokeDasharray: `${circumference} ${circumference}`,
    transform: `rotate(-90 ${centre} ${centre})`,
  };

  return (
    <View style={style}>
      <Svg width={size} height={size}>
        <Circle {...ring} stroke={colors.inUse} />
        {unknown > 0 && <Circle {...arc} stroke={colors.unknown} strokeDashoffset={unknownOffset} />}
        {available > 0 && <Circle {...arc} stroke={colors.available} strokeDashoffset={availableOffset} />}
      </Svg>
    </View>
  );
};
