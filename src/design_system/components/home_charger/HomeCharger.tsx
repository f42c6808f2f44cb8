import { Image, type ImageSourcePropType, Pressable, View, type ViewProps } from 'react-native';

import { isSecondPress } from '@/platform/second_press/isSecondPress';

import { useTheme } from '../../theme/useTheme';
import { Icon } from '../icon/Icon';
import { Loader } from '../loader/Loader';
import { Typography } from '../typography/Typography';
import { CHARGER_STATES, type HomeChargerType } from './chargerStates';
import { HomeChargerPulse } from './HomeChargerPulse';

interface Props extends Omit<ViewProps, 'children'> {
  type: HomeChargerType;
  /** Says below the circle what state the charger is in. */
  label?: string;
  image: ImageSourcePropType;
  /** What the driver may do, on the dimmed picture. */
  infoText?: string;
  onPress?: () => void;
  onPressLoading?: boolean;
  shouldPulse?: boolean;
}

/** Between the halo's edge and the picture's. */
const HALO = 46;
const BORDER = 5;
const LABEL_HEIGHT = 44;

/** A home charger's picture in a ring of its state's colour. */
export const HomeCharger = ({
  type,
  label,
  image,
  infoText,
  onPress,
  onPressLoading = false,
  shouldPulse,
  style,
  'aria-label': name,
  ...view
}: Props) => {
  const { theme } = useTheme();
  const { color, glyph } = CHARGER_STATES[type];
  const text = onPressLoading ? (
    <Loader size="L" />
  ) : (
    <Typography type="h1" textAlign="center">
      {infoText}
    </Typography>
  );

  return (
    <View {...view} style={[{ width: '100%', alignItems: 'center' }, style]}>
      <View style={{ width: '100%', maxWidth: 400, aspectRatio: 1, padding: HALO }}>
        <HomeChargerPulse shouldPulse={shouldPulse} style={{ borderRadius: 1000, backgroundColor: theme[color] }} />
        <Pressable
          accessibilityRole={onPress ? 'button' : 'image'}
          accessibilityLabel={name ?? (infoText || label)}
          aria-busy={onPressLoading}
          disabled={!onPress || onPressLoading}
          onPress={(event) => !isSecondPress(event) && onPress?.()}
          style={{
            flex: 1,
            alignItems: 'center',
            justifyContent: 'center',
            overflow: 'hidden',
            padding: 16,
            borderWidth: BORDER,
            borderRadius: 1000,
            borderColor: theme[color],
            backgroundColor: theme.theme === 'LIGHT' ? 'rgba(255, 255, 255, 0.5)' : 'rgba(0, 0, 0, 0.5)',
          }}
        >
          <View style={{ position: 'absolute', top: -BORDER, bottom: -BORDER, start: -BORDER, end: -BORDER }}>
            <Image source={image} style={{ width: '100%', height: '100%', opacity: infoText ? 0.2 : 1 }} />
          </View>
          {infoText ? text : null}
        </Pressable>
      </View>
      {label ? (
        <View
          style={{
            flexDirection: 'row',
            alignItems: 'center',
            minHeight: LABEL_HEIGHT,
            marginTop: -LABEL_HEIGHT / 2,
            paddingHorizontal: 8,
            paddingVertical: 6,
            borderRadius: theme.roundnessBorderRadius,
            backgroundColor: theme.color1,
          }}
        >
          <Icon size="M" customSVG={glyph} iconColor={theme[color]} style={{ marginEnd: theme.spacingXS }} />
          <Typography type="controlLarge" style={{ flexShrink: 1 }}>
            {label}
          </Typography>
        </View>
      ) : null}
    </View>
  );
};
