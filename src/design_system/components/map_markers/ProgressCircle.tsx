import type { StyleProp, ViewStyle } from 'react-native';
import { Circle, Svg } from 'react-native-svg';

import { themeConfigurationSettings } from '@/app/brand/brandConfiguration';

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
  const radius = size / 2 - strokeWidth;
  const circumference = 2 * Math.PI * radius;
  const { availableOffset, unknownOffset } = getAvailabilityOffsets(circumference, available, unknown);
  const ring = { cx: size / 2, cy: size / 2, r: radius, fill: 'none', strokeWidth };
  const dashes = `${circumference} ${circumference}`;

  return (
    <Svg width={size} height={size} style={[{ transform: [{ rotate: '-90deg' }] }, style]}>
      <Circle {...ring} stroke={colors.inUse} />
      {unknown > 0 && (
        <Circle {...ring} stroke={colors.unknown} strokeDasharray={dashes} strokeDashoffset={unknownOffset} />
      )}
      {available > 0 && (
        <Circle {...ring} stroke={colors.available} strokeDasharray={dashes} strokeDashoffset={availableOffset} />
      )}
    </Svg>
  );
};
