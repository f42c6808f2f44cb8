import { View, type ViewProps } from 'react-native';

import { useTheme } from '../../theme/useTheme';
import { faceStyle } from '../typography/faceStyle';
import { Typography } from '../typography/Typography';
import { BatterySlot, BLINK_TIMEOUT } from './BatterySlot';
import { toPercentage } from './toPercentage';
import { useTicks } from './useTicks';

interface Props extends ViewProps {
  /** In percent. Without it the battery fills over and over. */
  chargePercentage?: number | string | null;
  sharpBorder?: boolean;
}

const SLOTS = [1, 2, 3, 4, 5];

export const Battery = ({ chargePercentage, sharpBorder = false, style, ...view }: Props) => {
  const { theme } = useTheme();
  const percentage = toPercentage(chargePercentage);
  const isKnown = percentage !== null;

  // One slot more with each tick; after the full battery comes an empty one.
  const ticks = useTicks(!isKnown, BLINK_TIMEOUT);
  const filled = isKnown ? Math.floor((SLOTS.length * percentage) / 100) : ticks % (SLOTS.length + 1);

  return (
    <View
      {...view}
      style={[
        {
          width: '100%',
          height: 88,
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'center',
          paddingHorizontal: theme.spacingXS,
          borderRadius: sharpBorder ? 0 : 8,
          backgroundColor: theme.color1,
        },
        style,
      ]}
    >
      {isKnown && (
        <Typography
          style={{
            ...faceStyle(theme.fonts.fontFamilyExtraBold),
            fontSize: 50,
            lineHeight: 60,
            marginEnd: theme.spacingXS,
          }}
          maxFontSizeMultiplier={1}
        >
          {`${chargePercentage}%`}
        </Typography>
      )}
      <View
        style={{
          width: 168,
          // Where the panel is narrow, the slots give way.
          flexShrink: 1,
          height: 64,
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'center',
          gap: 4,
          paddingHorizontal: 4,
          borderWidth: 2,
          borderRadius: theme.roundnessBorderRadius,
          borderColor: theme.colorTextMuted,
        }}
      >
        {SLOTS.map((slot) => (
          <BatterySlot key={slot} charged={slot <= filled} isBlinking={isKnown && slot === filled + 1} />
        ))}
      </View>
      <View
        style={{
          width: 7,
          height: 23,
          borderTopEndRadius: 8,
          borderBottomEndRadius: 8,
          backgroundColor: theme.colorTextMuted,
        }}
      />
    </View>
  );
};
