import { StyleSheet, View } from 'react-native';

import { useTakesPresses } from '@/design_system/components/pressable/useTakesPresses';

/** Lies over a screen that has just come: the second press of a double press was meant for the screen before it. */
export const ArrivalShield = () => (useTakesPresses() ? null : <View style={StyleSheet.absoluteFill} />);
