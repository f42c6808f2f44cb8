import { StyleSheet, type ViewStyle } from 'react-native';

import { useTakesPresses } from './useTakesPresses';

// In a browser this value works only in a style made by `StyleSheet.create`.
const { deaf } = StyleSheet.create({ deaf: { pointerEvents: 'box-only' } });

/** For a layer that opens: the second half of a double press would answer it unread, or close it again. */
export const useDoublePressGuard = (): ViewStyle | undefined => (useTakesPresses() ? undefined : deaf);
