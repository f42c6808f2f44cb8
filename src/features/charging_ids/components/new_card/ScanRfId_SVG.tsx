import { useWindowDimensions, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { legibleOn, useTheme } from '@/design_system';

const CARD =
  'M76 8h60a6 6 0 0 1 6 6v38a6 6 0 0 1-6 6H76a6 6 0 0 1-6-6v-2h22a10 10 0 0 0 0-20H70V14a6 6 0 0 1 6-6zM118 18h14v11h-14z';
const HAND =
  'M16 46l16-2c8-7 16-11 26-11h34a7 7 0 0 1 0 14H67v6a8 8 0 0 0 8 8h24a6 6 0 0 1 0 12c-14 3-30 6-44 4l-22-4H16zM0 42h13v36H0z';
const SIGNAL =
  'M158 22a16 16 0 0 1 0 22l-4-4a10 10 0 0 0 0-14zM169 13a29 29 0 0 1 0 40l-4-4a23 23 0 0 0 0-32zM180 4a42 42 0 0 1 0 58l-4-4a36 36 0 0 0 0-50z';

const COLOURS = { danger: 'colorDanger', warning: 'colorWarning', success: 'colorSuccess', info: 'colorInfo' } as const;

/** Leaves room for the texts on a tablet. */
const WIDEST = 320;

interface Props {
  color: keyof typeof COLOURS;
  noBorder?: boolean;
}

/** A hand that holds a card to a reader. */
export const ScanRfId_SVG = ({ color, noBorder }: Props) => {
  const { theme } = useTheme();
  const width = Math.min(useWindowDimensions().width * 0.65, WIDEST);
  const tint = theme[`${COLOURS[color]}30`];
  return (
    <View
      aria-hidden
      style={{
        width,
        height: width,
        alignSelf: 'center',
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius: width / 2,
        borderWidth: noBorder ? 0 : 4,
        borderColor: theme[COLOURS[color]],
        backgroundColor: tint,
      }}
    >
      <Svg width={width * 0.8} height={width * 0.5} viewBox="0 0 196 83">
        <Path d={CARD + HAND + SIGNAL} fillRule="evenodd" fill={legibleOn(tint, theme.colorTextOnPrimary)} />
      </Svg>
    </View>
  );
};
