import { type RefObject, useEffect } from 'react';
import { Keyboard, type View } from 'react-native';

/**
 * On phones a modal view keeps the screen reader inside by itself. Only the keyboard of a field behind it has to be
 * closed: it would cover a sheet's buttons.
 */
export const useFocusInside = (_dialog: RefObject<View | null>, _onEscape: () => void): void =>
  useEffect(() => Keyboard.dismiss(), []);
