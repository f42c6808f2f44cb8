import { View, type ViewProps } from 'react-native';

import { themedStyles } from '../../theme/themedStyles';
import { useTheme } from '../../theme/useTheme';
import { Typography } from '../typography/Typography';
import { cachedPicture } from './cachedPicture';
import { GradientCircle } from './GradientCircle';
import { hexToRgba } from './hexToRgba';
import { clusterContentCircle, markerContainerSize } from './markerSizes';

interface Props extends Omit<ViewProps, 'children'> {
  wrappedPins?: number;
}

const styles = themedStyles((theme) => {
  const disc = (size: number) =>
    ({ width: size, height: size, borderRadius: size / 2, alignItems: 'center', justifyContent: 'center' }) as const;
  return {
    bubble: { ...disc(markerContainerSize), backgroundColor: hexToRgba(theme.colorPrimary, 0.2) },
    ring: { ...disc(clusterContentCircle), borderWidth: 4, borderColor: theme.colorTextNormal },
    count: { color: theme.colorTextOnPrimary },
  };
});

/** Stands on the map for several pins. */
export const ClusterMarker = ({ wrappedPins, style, ...view }: Props) => {
  const { theme } = useTheme();
  const look = styles(theme);
  return (
    <View {...cachedPicture} {...view} style={[look.bubble, style]}>
      <View style={look.ring}>
        <GradientCircle>
          <Typography style={look.count}>
            {wrappedPins !== undefined && wrappedPins >= 100 ? '99+' : wrappedPins}
          </Typography>
        </GradientCircle>
      </View>
    </View>
  );
};
