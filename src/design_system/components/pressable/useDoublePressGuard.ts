import { StyleSheet, type ViewStyle } from 'react-native';

import { useTakesPresses } from './useTakesPresses';

// In a browser this value works only in a ready style.
const { deaf } = StyleSheet.create({ deaf: { pointerEvents: 'box-only' } });

/** For a layer that opens: a second press on what opened it would answer it unread, or close it again. */
export const useDoublePressGuard = (): ViewStyle | undefined => (useTakesPresses() ? undefined : deaf);
