/*
 * Draws a plain pressable with `label` as its text in place of the wallet's own button, so
 * `buttonType` has no effect here.
 */
import { Pressable, Text } from 'react-native';

import type { WalletButtonProps } from './types';

export const WalletButton = ({ appearance, label, radius, height, onPress }: WalletButtonProps) => {
  // Any appearance but 'Black' gets black text on white.
  const [backgroundColor, color] = appearance === 'Black' ? ['#000', '#fff'] : ['#fff', '#000'];
  return (
    <Pressable
      role="button"
      // So the guard against second presses knows that it acts.
      aria-busy={false}
      onPress={onPress}
      style={{ height, borderRadius: radius, backgroundColor, alignItems: 'center', justifyContent: 'center' }}
    >
      <Text style={{ color, fontSize: 18, fontWeight: '600' }}>{label}</Text>
    </Pressable>
  );
};
