import { StyleSheet, View } from 'react-native';

import { useTakesPresses } from '@/design_system/components/pressable/useTakesPresses';

/** Lies over a screen that has just come: the second press of a double press was meant for the screen before it. */
export const ArrivalShield = () => (useTakesPresses() ? null : <View testID="arrival-shield" style={styles.shield} />);

const styles = StyleSheet.create({
  // Else the second press would mark a word below in a browser.
  shield: { ...StyleSheet.absoluteFill, userSelect: 'none' },
});
