import type { RefObject } from 'react';
import type { View } from 'react-native';

/** On phones `aria-hidden` is enough to keep a view from being reached. */
export const useOutOfReach = (_view: RefObject<View | null>, _isOut: boolean): void => undefined;
