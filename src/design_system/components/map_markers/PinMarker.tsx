import { memo } from 'react';
import { Image, StyleSheet, View, type ViewProps } from 'react-native';

import { PinProgressType } from '@/app/brand/BrandRecord';

import { themedStyles } from '../../theme/themedStyles';
import { useTheme } from '../../theme/useTheme';
import { Icon, type IconSource } from '../icon/Icon';
import { Typography } from '../typography/Typography';
import { cachedPicture } from './cachedPicture';
import { GradientCircle } from './GradientCircle';
import {
  gradientCircleDefaultSize,
  gradientCircleInsideProgressSize,
  markerContainerSize,
  markerHeight,
  markerWidth,
  progressBarHeight,
  progressBarReduction,
  progressCircleSize,
  progressCircleStrokeWidth,
} from './markerSizes';
import { PinBody } from './PinBody';
import { ProgressBar } from './ProgressBar';
import { ProgressCircle } from './ProgressCircle';

interface Props extends IconSource, Omit<ViewProps, 'children'> {
  acDc?: 'AC' | 'DC' | 'AC/DC' | '';
  progressType?: PinProgressType;
  /** "3,1,0": how many chargers are free, in use, unknown. Without it the pin shows no counts. */
  availability?: string | null;
  selected?: boolean;
  /** A picture in place of the icon. */
  pinImageUrl?: string;
  onImageLoaded?: () => void;
}

/** The place of a disc or ring around the head's centre. */
const onHead = (size: number) =>
  ({
    position: 'absolute',
    start: (markerWidth - size) / 2,
    top: (markerWidth - size) / 2,
    width: size,
    height: size,
  }) as const;

const picture = (size: number) =>
  ({
    width: size,
    height: size,
    borderRadius: 25,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'transparent',
  }) as const;

const label = { position: 'absolute', width: '100%', textAlign: 'center', fontWeight: '700' } as const;

const styles = themedStyles((theme) => ({
  pin: { width: markerWidth, height: markerHeight },
  halo: {
    position: 'absolute',
    top: -6,
    start: (markerWidth - markerContainerSize) / 2,
    width: markerContainerSize,
    height: markerContainerSize,
    borderRadius: markerContainerSize / 2,
    backgroundColor: theme.colorPrimary,
    opacity: 0.5,
  },
  picture: picture(gradientCircleDefaultSize - 5),
  pictureInRing: picture(gradientCircleInsideProgressSize),
  raised: { marginBottom: 6 },
  currentType: { ...label, color: theme.colorBase, fontSize: 9, bottom: 9 },
  currentTypeBelowBar: { ...label, color: theme.colorBase, fontSize: 9, bottom: 8 },
  bothCurrentTypes: { ...label, color: theme.colorBase, fontSize: 7, bottom: 12 },
  bar: {
    position: 'absolute',
    start: progressBarReduction / 2,
    top: (markerWidth + gradientCircleDefaultSize) / 2 - progressBarHeight,
  },
}));

const places = StyleSheet.create({
  disc: onHead(gradientCircleDefaultSize),
  discInRing: onHead(gradientCircleInsideProgressSize),
  ring: onHead(progressCircleSize),
});

const DrawnPinMarker = ({
  icon,
  customSVG,
  externalSVG,
  acDc,
  progressType = PinProgressType.bar,
  availability = null,
  selected = false,
  pinImageUrl,
  onImageLoaded,
  style,
  ...view
}: Props) => {
  const { theme } = useTheme();
  const look = styles(theme);
  const isBar = progressType === PinProgressType.bar;
  const hasBar = availability !== null && isBar;
  const hasRing = availability !== null && !isBar;
  const labelLook = isBar ? look.currentTypeBelowBar : look.currentType;

  return (
    <View {...cachedPicture} {...view} style={[look.pin, style]}>
      {selected && <View style={look.halo} />}
      <PinBody />
      <GradientCircle style={hasRing ? places.discInRing : places.disc}>
        {pinImageUrl ? (
          <Image
            source={{ uri: pinImageUrl }}
            onLoad={onImageLoaded}
            style={hasRing ? look.pictureInRing : look.picture}
          />
        ) : (
          <Icon
            {...{ icon, customSVG, externalSVG }}
            size={isBar ? 'S' : 'XS'}
            iconColor={theme.colorTextOnPrimary}
            style={hasBar && look.raised}
          />
        )}
      </GradientCircle>
      {acDc ? (
        // The label has to fit into the pin, however large the system's texts are.
        <Typography
          type="miniature"
          bold
          maxFontSizeMultiplier={1}
          style={acDc === 'AC/DC' ? look.bothCurrentTypes : labelLook}
        >
          {acDc}
        </Typography>
      ) : null}
      {hasBar && <ProgressBar dataString={availability} style={look.bar} />}
      {hasRing && (
        <ProgressCircle
          dataString={availability}
          size={progressCircleSize}
          strokeWidth={progressCircleStrokeWidth}
          style={places.ring}
        />
      )}
    </View>
  );
};

const DRAWN = [
  'icon',
  'customSVG',
  'externalSVG',
  'acDc',
  'progressType',
  'availability',
  'selected',
  'pinImageUrl',
] as const satisfies readonly (keyof Props)[];

/** A charging location on the map. There are hundreds, so a pin is drawn again only when what it shows changes. */
export const PinMarker = memo(DrawnPinMarker, (before, after) => DRAWN.every((name) => before[name] === after[name]));
