import { StyleSheet, View } from 'react-native';

import { useTakesPresses } from '@/design_system/components/pressable/useTakesPresses';

/** Lies over a screen that has just come: the second press of a double press was meant for the screen before it. */
export const ArrivalShield = () => (useTakesPresses() ? null : <View testID="arrival-shield" style={styles.shield} />);

const styles = StyleSheet.create({
  // A browser would mark the word that lies beneath.
  shield: { ...StyleSheet.absoluteFill, userSelect: 'none' },
});
