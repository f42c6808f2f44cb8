import type { RefObject } from 'react';
import type { View } from 'react-native';

/** On phones a view that calls itself modal keeps the screen reader inside by itself. */
export const useFocusInside = (_dialog: RefObject<View | null>, _onEscape: () => void): void => undefined;
