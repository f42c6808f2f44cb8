import { type StyleProp, View, type ViewStyle } from 'react-native';

import { themeConfigurationSettings } from '@/app/brand/brandConfiguration';

import { themedStyles } from '../../theme/themedStyles';
import { useTheme } from '../../theme/useTheme';
import { availabilityColors } from './availabilityColors';
import { calculatePointAvailability } from './calculatePointAvailability';
import { progressBarHeight, progressBarWidth } from './markerSizes';

const styles = themedStyles((theme) => ({
  bar: {
    width: progressBarWidth,
    height: progressBarHeight,
    flexDirection: 'row',
    overflow: 'hidden',
    borderWidth: 4,
    borderRadius: theme.roundnessBorderRadius,
    borderColor: theme.color3,
    backgroundColor: theme.colorDanger,
  },
}));

interface Props {
  dataString: string;
  style?: StyleProp<ViewStyle>;
}

/** How many chargers are free and unknown; what is in use shows as the ground. */
export const ProgressBar = ({ dataString, style }: Props) => {
  const { theme } = useTheme();
  const colors = availabilityColors(theme, themeConfigurationSettings);
  const { available, unknown } = calculatePointAvailability(dataString);
  return (
    <View style={[styles(theme).bar, style]}>
      {available > 0 && <View style={{ width: `${available}%`, backgroundColor: colors.available }} />}
      {unknown > 0 && <View style={{ width: `${unknown}%`, backgroundColor: colors.unknown }} />}
    </View>
  );
};
