import { type RefObject, useEffect } from 'react';
import { Keyboard, type View } from 'react-native';

/**
 * On phones a view that calls itself modal keeps the screen reader inside by itself. The keyboard of a field behind it
 * would stay, though, and cover a sheet's buttons.
 */
export const useFocusInside = (_dialog: RefObject<View | null>, _onEscape: () => void): void =>
  useEffect(() => Keyboard.dismiss(), []);
