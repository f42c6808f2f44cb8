/**
 * Sizes in points that the slider's parts share for layout and touch.
 */
export const TRACK_HEIGHT = 24;
export const THUMB_SIZE = 32;
