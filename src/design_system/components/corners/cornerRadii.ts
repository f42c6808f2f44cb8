/*
 * Turns corner flags into a style: the theme's radius on all four corners, then 0 on each one that
 * is flagged. The radii are named by start and end, so the corners swap sides in a right-to-left
 * layout.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { themedStyles } from '../../theme/themedStyles';
import type { Theme } from '../../types/Theme';

/** Which corners stay square where a row or group meets its neighbour; left is where reading starts. */
export interface CornerFlags {
  sharpBorder?: boolean;
  sharpTopLeftBorder?: boolean;
  sharpTopRightBorder?: boolean;
  sharpBottomLeftBorder?: boolean;
  sharpBottomRightBorder?: boolean;
}

/**
 * The entries for single corners work only after `round`, as the later style in a list wins.
 */
const corners = themedStyles(({ roundnessBorderRadius: radius }) => ({
  round: {
    borderTopStartRadius: radius,
    borderTopEndRadius: radius,
    borderBottomStartRadius: radius,
    borderBottomEndRadius: radius,
  },
  topLeft: { borderTopStartRadius: 0 },
  topRight: { borderTopEndRadius: 0 },
  bottomLeft: { borderBottomStartRadius: 0 },
  bottomRight: { borderBottomEndRadius: 0 },
}));

/**
 * React Native skips the false or undefined entries that unset flags leave in the list.
 */
export const cornerRadii = (theme: Theme, flags: CornerFlags): StyleProp<ViewStyle> => {
  const { round, topLeft, topRight, bottomLeft, bottomRight } = corners(theme);
  // Outranks the other flags. It sets no radius at all, not 0, so one from another style stays.
  if (flags.sharpBorder) return undefined;
  return [
    round,
    flags.sharpTopLeftBorder && topLeft,
    flags.sharpTopRightBorder && topRight,
    flags.sharpBottomLeftBorder && bottomLeft,
    flags.sharpBottomRightBorder && bottomRight,
  ];
};
