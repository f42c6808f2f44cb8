/** The height of every chart's drawing area, in points. */
export const CHART_HEIGHT = 140;
