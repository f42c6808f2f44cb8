/*
 * Lays the theme's primary gradient, or other given colours, horizontally across nearly the whole
 * width.
 */
import type { GradientColors, Theme } from '../types/Theme';
import type { GradientProps } from './GradientProps';

export const getGradientProps = (theme: Theme, colors: GradientColors = theme.gradientPrimary): GradientProps => ({
  colors,
  locations: [0, 1],
  start: { x: 0.03, y: 0 },
  end: { x: 0.9, y: 0 },
});
