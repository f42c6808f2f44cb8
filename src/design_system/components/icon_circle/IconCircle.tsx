import { View, type ViewProps } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';

import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

import { useTheme } from '../../theme/useTheme';
import type { IconCustomSVGProps } from '../../types/IconCustomSVGProps';
import { Typography } from '../typography/Typography';

interface Props extends Omit<ViewProps, 'children'> {
  type?: 'success' | 'warning' | 'danger' | 'info';
  customSVG?: IconCustomSVGProps;
  iconColor?: string;
  title?: string;
  /** How much of a countdown is left, from 0 to 100. */
  countdownPercentage?: number;
}

const SIZE = 256;
const RING_WIDTH = 13;
const RING_RADIUS = (SIZE - RING_WIDTH) / 2;
const RING_LENGTH = 2 * Math.PI * RING_RADIUS;

const LOOKS = {
  success: ['colorSuccess30', 'colorSuccess'],
  warning: ['colorWarning30', 'colorWarning'],
  danger: ['colorDanger30', 'colorDanger'],
  info: ['colorInfo30', 'colorInfo'],
} as const;

export const IconCircle = ({
  type = 'info',
  customSVG,
  iconColor,
  title,
  countdownPercentage = 0,
  style,
  ...view
}: Props) => {
  const { theme } = useTheme();
  const [tint, strong] = LOOKS[type];
  const isCountingDown = countdownPercentage !== 0;
  // The other way round the ring, in right-to-left layouts.
  const direction = isRTLEnabled() ? -1 : 1;

  return (
    <View {...view} style={[{ width: '100%', alignItems: 'center' }, style]}>
      <View
        style={{
          width: SIZE,
          height: SIZE,
          alignItems: 'center',
          justifyContent: 'center',
          borderRadius: SIZE / 2,
          borderWidth: isCountingDown ? 0 : 4,
          borderColor: theme[strong],
          backgroundColor: theme[tint],
        }}
      >
        {customSVG && (
          <Svg width={customSVG.width} height={customSVG.height} viewBox={customSVG.viewBox}>
            <Path
              d={customSVG.d}
              fill={iconColor ?? theme.colorTextNormal}
              fillRule={customSVG.fillRule}
              clipRule={customSVG.clipRule}
            />
          </Svg>
        )}
        {isCountingDown && (
          <Svg
            width={SIZE}
            height={SIZE}
            viewBox={`0 0 ${SIZE} ${SIZE}`}
            style={{ position: 'absolute', transform: [{ rotate: '-90deg' }] }}
          >
            <Circle
              cx={SIZE / 2}
              cy={SIZE / 2}
              r={RING_RADIUS}
              fill="none"
              stroke={theme[strong]}
              strokeWidth={RING_WIDTH}
              strokeLinecap="round"
              strokeDasharray={`${RING_LENGTH} ${RING_LENGTH}`}
              strokeDashoffset={(direction * RING_LENGTH * (100 - countdownPercentage)) / 100}
            />
          </Svg>
        )}
      </View>
      {title ? (
        <Typography
          type="h1"
          bold
          textAlign="center"
          style={{ marginTop: theme.spacingXS, color: theme.colorSuccess, fontSize: 39, lineHeight: 47 }}
        >
          {title}
        </Typography>
      ) : null}
    </View>
  );
};
