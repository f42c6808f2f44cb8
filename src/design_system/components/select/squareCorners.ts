/*
 * Chooses the corners that go square where the open field and its list meet; for one direction the
 * two functions answer with opposite ends.
 */
import type { ViewStyle } from 'react-native';

import type { PickerDirection } from './placePicker';

/**
 * A single corner's radius wins over the general `borderRadius`, so the other two corners stay
 * round.
 */
const SQUARE_TOP: ViewStyle = { borderTopStartRadius: 0, borderTopEndRadius: 0 };
const SQUARE_BOTTOM: ViewStyle = { borderBottomStartRadius: 0, borderBottomEndRadius: 0 };

/** Where the open field touches its list, neither has round corners. */
export const getPickerNoBorderRadius = (isOpen: boolean, direction: PickerDirection): ViewStyle | undefined => {
  if (!isOpen) return undefined;
  return direction === 'top' ? SQUARE_BOTTOM : SQUARE_TOP;
};

export const getDropDownNoBorderRadius = (isOpen: boolean, direction: PickerDirection): ViewStyle | undefined => {
  if (!isOpen) return undefined;
  return direction === 'top' ? SQUARE_TOP : SQUARE_BOTTOM;
};
