/*
 * Draws a track with one thumb for each value and reports changes without keeping the values
 * itself: a thumb moves only when the parent passes the new `value` back. Drags and presses come
 * in through `useSlide`, keys and accessibility actions through each `SliderThumb`; both end in
 * `onMove`, which has `moveThumb` limit the move before `onValueChange` is called. The measured
 * width turns ratios into points for the filled track, the thumbs and their labels.
 */
import { useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';

import { useTheme } from '../../theme/useTheme';
import { GradientTrack } from './GradientTrack';
import { HighlightedSector } from './HighlightedSector';
import { SliderLabel, type SliderLabelContent } from './SliderLabel';
import { THUMB_SIZE, TRACK_HEIGHT } from './sliderSizes';
import { SliderThumb } from './SliderThumb';
import { moveThumb, ratioOf } from './sliderValues';
import { useSlide } from './useSlide';

export interface SliderProps extends Omit<ViewProps, 'children'> {
  /** A list of values gives one thumb for each. */
  value: number | readonly number[];
  /** Called with a list when `value` is a list. */
  onValueChange?: (value: number | number[]) => void;
  minimumValue: number;
  maximumValue: number;
  step?: number;
  disabled?: boolean;
  /** Where the highlighted part of the track ends. */
  highlightPoint?: number;
  /** What the label above a thumb shows in place of the value. */
  labelContent?: SliderLabelContent;
}

const TOUCH_HEIGHT = 44;
/**
 * The touch area reaches (44 - 32) / 2 = 6 points past the thumb above and below; negative margins
 * take these back, so the larger area claims no extra room.
 */
const BEYOND_THUMB = (TOUCH_HEIGHT - THUMB_SIZE) / 2;

export const Slider = ({
  value,
  onValueChange,
  minimumValue,
  maximumValue,
  step = 1,
  disabled = false,
  highlightPoint = 0,
  labelContent,
  style,
  'aria-label': name,
  ...view
}: SliderProps) => {
  const { theme } = useTheme();
  const [width, setWidth] = useState(0);
  // The thumb's start edge runs from 0 to the width less one thumb, as 300 - 32 = 268. Before the
  // first layout the width is 0, and the lower limit prevents a travel of -32.
  const travel = Math.max(0, width - THUMB_SIZE);
  const range = { minimumValue, maximumValue, step };
  // Longer lists must ascend, since `moveThumb` takes the neighbours in the list as a thumb's
  // limits.
  const values = typeof value === 'number' ? [value] : value;
  const ratios = values.map((one) => ratioOf(one, range));

  const onMove = (thumb: number, to: number) => {
    const moved = moveThumb(values, thumb, to, range);
    const changed = moved[thumb];
    // A drag calls this on every update, so moves that end on the same value are dropped here, as
    // is a step past a limit.
    if (changed === undefined || changed === values[thumb]) return;
    onValueChange?.(typeof value === 'number' ? changed : moved);
  };
  const { gesture, isSliding } = useSlide({ values, range, width, disabled, onMove });

  return (
    <View
      {...view}
      onLayout={(event) => {
        // This handler replaces the one spread in from `view`, so it has to pass the event on.
        setWidth(event.nativeEvent.layout.width);
        view.onLayout?.(event);
      }}
      style={[{ width: '100%', paddingTop: 40 }, style]}
    >
      <GestureDetector gesture={gesture} touchAction="pan-y">
        <View
          style={{
            height: TOUCH_HEIGHT,
            marginTop: theme.spacingXS / 2 - BEYOND_THUMB,
            marginBottom: -BEYOND_THUMB,
            justifyContent: 'center',
          }}
        >
          <View style={{ height: TRACK_HEIGHT, borderRadius: TRACK_HEIGHT / 2, backgroundColor: theme.color1 }} />
          <GradientTrack
            from={ratios.length > 1 ? Math.min(...ratios) : undefined}
            to={Math.max(...ratios)}
            travel={travel}
            isSliding={isSliding}
          />
          {highlightPoint > 0 && (
            <HighlightedSector start={ratioOf(1, range) * travel} width={(width / maximumValue) * highlightPoint} />
          )}
          {values.map((one, thumb) => (
            <SliderThumb
              key={thumb}
              value={one}
              range={range}
              travel={travel}
              isSliding={isSliding}
              disabled={disabled}
              name={name}
              onMove={(to) => onMove(thumb, to)}
            >
              <SliderLabel
                value={one}
                labelContent={labelContent}
                middle={ratioOf(one, range) * travel + THUMB_SIZE / 2}
                trackWidth={width}
              />
            </SliderThumb>
          ))}
        </View>
      </GestureDetector>
    </View>
  );
};
