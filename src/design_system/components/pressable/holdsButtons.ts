import type { PressableProps } from 'react-native';

/** For a pressable surface that may have further buttons on it. */
export const holdsButtons: Pick<PressableProps, 'accessibilityRole'> = { accessibilityRole: 'button' };
