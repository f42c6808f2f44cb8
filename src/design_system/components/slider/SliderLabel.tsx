/*
 * Shows a box with an arrow above a thumb, holding the value itself or the given slots. The box
 * measures its own width, from which `labelShift` works out a sideways move that keeps it above
 * the track near the ends. The arrow stays outside the moved box, so it goes on pointing at the
 * thumb.
 */
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

import { useTheme } from '../../theme/useTheme';
import { Separator } from '../separator/Separator';
import { Typography } from '../typography/Typography';
import { LabelArrow } from './LabelArrow';
import { LabelCell } from './LabelCell';
import { labelShift } from './sliderValues';

/** One cell below; a second above it; a third beside the second. */
export interface SliderLabelContent {
  slot1: ReactNode;
  slot2?: ReactNode;
  /**
   * Shown only together with `slot2`, whose row it shares.
   */
  slot3?: ReactNode;
}

interface Props {
  value: number;
  labelContent?: SliderLabelContent;
  /** The middle of the label's thumb, in points from the track's start. */
  middle: number;
  trackWidth: number;
}

/** Room for a wide label on both sides of the thumb. */
const REACH = 150;

export const SliderLabel = ({ value, labelContent, middle, trackWidth }: Props) => {
  const { theme } = useTheme();
  const [width, setWidth] = useState(0);
  // With the thumb's middle at 16, a box 100 wide and a track of 300, the box moves 50 - 16 = 34
  // towards the end. On a measured track, a box that has no width yet isn't shifted.
  const shift = labelShift(middle, width, trackWidth);
  const { slot1, slot2, slot3 } = labelContent ?? {
    slot1: (
      <Typography type="controlSmall" bold>
        {value}
      </Typography>
    ),
  };
  return (
    <View
      pointerEvents="none"
      style={{ position: 'absolute', bottom: '100%', start: -REACH, end: -REACH, alignItems: 'center' }}
    >
      <View
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={{
          transform: [{ translateX: isRTLEnabled() ? -shift : shift }],
          minWidth: 50,
          borderWidth: 1,
          borderColor: theme.color3,
          borderRadius: theme.roundnessBorderRadius,
          backgroundColor: theme.color1,
        }}
      >
        {slot2 && (
          <>
            <View style={{ flexDirection: 'row' }}>
              <LabelCell>{slot2}</LabelCell>
              {slot3 && <View style={{ width: 1, backgroundColor: theme.color3 }} />}
              {slot3 && <LabelCell>{slot3}</LabelCell>}
            </View>
            <Separator />
          </>
        )}
        <View style={{ flexDirection: 'row' }}>
          <LabelCell>{slot1}</LabelCell>
        </View>
      </View>
      <LabelArrow />
    </View>
  );
};
