import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { GradientColors } from '../types/Theme';

/** Where the gradient starts and ends, as fractions of the view's width and height. */
interface GradientPoint {
  x: number;
  y: number;
}

/** What every gradient surface hands to the view that paints it. */
export interface GradientProps {
  colors: GradientColors;
  /** One stop for each colour, from 0 to 1. */
  locations?: readonly [number, number, ...number[]];
  start: GradientPoint;
  end: GradientPoint;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
