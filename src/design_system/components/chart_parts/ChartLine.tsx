/*
 * Draws a series of positions as one stroked SVG path, with a gap wherever a position is null.
 */
import { StyleSheet } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { CHART_HEIGHT } from '../chart_maths/chartHeight';
import { linePath } from '../chart_maths/linePath';
import type { ChartPosition } from '../chart_maths/placeReadings';

/**
 * Also the margin on each side, which leaves more than the 1.5 that a line along the edge needs.
 */
const STROKE_WIDTH = 3;

interface Props {
  positions: readonly (ChartPosition | null)[];
  width: number;
  color: string;
  /**
   * Flips the picture about its own centre. The margins are equal on both sides, so the line stays
   * over the same area.
   */
  isMirrored: boolean;
}

/** Drawn with a margin: at the scale's ends half of the stroke lies outside the drawing area. */
export const ChartLine = ({ positions, width, color, isMirrored }: Props) => (
  <Svg
    width={width + 2 * STROKE_WIDTH}
    height={CHART_HEIGHT + 2 * STROKE_WIDTH}
    viewBox={`${-STROKE_WIDTH} ${-STROKE_WIDTH} ${width + 2 * STROKE_WIDTH} ${CHART_HEIGHT + 2 * STROKE_WIDTH}`}
    style={[styles.line, isMirrored && styles.mirrored]}
  >
    <Path
      d={linePath(positions)}
      fill="none"
      stroke={color}
      strokeWidth={STROKE_WIDTH}
      strokeLinejoin="round"
      strokeLinecap="round"
    />
  </Svg>
);

/**
 * These offsets take the margin back: the viewBox begins at -3 too, so position 0,0 falls on the
 * corner of the drawing area.
 */
const styles = StyleSheet.create({
  line: { position: 'absolute', start: -STROKE_WIDTH, top: -STROKE_WIDTH },
  mirrored: { transform: [{ scaleX: -1 }] },
});
