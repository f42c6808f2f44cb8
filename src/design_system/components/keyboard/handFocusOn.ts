import type { View } from 'react-native';

/** On phones the system finds a new place for the screen reader. */
export const handFocusOn = (_leaving: View | null): void => undefined;
