import { StyleSheet, type ViewStyle } from 'react-native';

import { useTakesPresses } from './useTakesPresses';

// In a browser this value works only in a style made by `StyleSheet.create`.
const { deaf } = StyleSheet.create({ deaf: { pointerEvents: 'box-only' } });

/** For a layer that comes and goes: a double press's second half would answer it unread, or hit what lies below. */
export const useDoublePressGuard = (isOpen = true): ViewStyle | undefined =>
  useTakesPresses(isOpen) ? undefined : deaf;
