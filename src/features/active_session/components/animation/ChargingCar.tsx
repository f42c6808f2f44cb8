/*
 * Draws a car from the side as layered shapes in one fixed coordinate space, with a line of status
 * words above it. The props for the words go on to the title as they are, and the percentage among
 * them also drives the cells. After a successful end the words, the battery pack and the cells are
 * left out, and the bare car remains.
 */
import { type ComponentProps, Fragment, memo } from 'react';
import { View } from 'react-native';

import { useTheme } from '@/design_system';
import { Circle, Path, Svg } from '@/design_system/svg/svg';

import { BatteryCells } from './BatteryCells';
import { ChargingTitle } from './ChargingTitle';

interface Props extends ComponentProps<typeof ChargingTitle> {
  hasRunningSession: boolean;
  hasSessionEndedSuccessfully: boolean;
}

const PAINTS = {
  light: { body: '#C3CFDB', glass: '#F4F8FB', trim: '#8FA0B1', shadow: '#00000014' },
  dark: { body: '#8496A8', glass: '#26323E', trim: '#C3CFDB', shadow: '#00000059' },
};
const RUBBER = '#1B242D';
/**
 * Width and height set both the viewBox and the aspect ratio, so the car shrinks on narrow screens
 * without distortion.
 */
const WIDTH = 320;
const HEIGHT = 124;
const WHEELS = [68, 254];

const BODY =
  'M12 88C12 74 20 66 38 61L84 51C104 32 126 16 164 14C210 12 244 24 276 40L300 44C306 45 309 50 308 58L309 86C309 96 304 101 294 101H24C16 101 12 97 12 88Z';
const WINDOWS = 'M100 51C116 35 134 23 164 21L172 21L170 48ZM179 21C208 21 232 29 254 42L177 48Z';
const LIGHTS = 'M17 75C21 70 28 67 42 65L38 72ZM290 52L308 52V58L294 57Z';
/**
 * The dark backing of the cells. BatteryCells places its blades in the same coordinates, from x =
 * 105 to 212, within this shape's 100 to 219, so the two must be moved together.
 */
const PACK = 'M111 67L216 54Q220 54 219 58L211 86Q210 89 207 90L103 98Q99 98 100 94L107 70Q108 67 111 67Z';

/** A car whose battery fills, below what the charger is doing. */
export const ChargingCar = memo(function ChargingCar({
  hasRunningSession,
  hasSessionEndedSuccessfully,
  ...status
}: Props) {
  const { theme } = useTheme();
  const paint = theme.theme === 'LIGHT' ? PAINTS.light : PAINTS.dark;
  // Later shapes paint over earlier ones: the shadow has to come first, and the cells after the
  // pack, which would otherwise hide them.
  return (
    <View style={{ alignItems: 'center', gap: theme.spacingXS, marginBottom: theme.spacingS }}>
      <View style={{ minHeight: theme.componentSizeS, justifyContent: 'center' }}>
        {!hasSessionEndedSuccessfully && <ChargingTitle {...status} />}
      </View>
      <View aria-hidden style={{ width: '100%', maxWidth: WIDTH, aspectRatio: WIDTH / HEIGHT }}>
        <Svg width="100%" height="100%" viewBox={`0 0 ${WIDTH} ${HEIGHT}`}>
          <Path d="M10 118a150 5 0 1 0 300 0a150 5 0 1 0 -300 0Z" fill={paint.shadow} />
          <Path d={BODY} fill={paint.body} />
          <Path d={WINDOWS} fill={paint.glass} />
          <Path d={LIGHTS} fill={paint.glass} />
          {WHEELS.map((x) => (
            <Fragment key={x}>
              <Circle cx={x} cy={96} r={23} fill={RUBBER} />
              <Circle cx={x} cy={96} r={13} fill={paint.trim} />
              <Circle cx={x} cy={96} r={4} fill={RUBBER} />
            </Fragment>
          ))}
          {!hasSessionEndedSuccessfully && (
            <>
              <Path d={PACK} fill={RUBBER} />
              <BatteryCells isCharging={hasRunningSession} chargePercentage={status.chargePercentage} />
            </>
          )}
        </Svg>
      </View>
    </View>
  );
});
