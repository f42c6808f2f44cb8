import type { TextStyle } from 'react-native';

/** Phones turn left and right round by themselves in right-to-left layouts. */
export const alongReading = (textAlign: TextStyle['textAlign']) => textAlign;
