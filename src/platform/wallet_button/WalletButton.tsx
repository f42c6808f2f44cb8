import { PlatformPay, PlatformPayButton } from '@stripe/stripe-react-native';
import { Platform, Pressable, StyleSheet, View } from 'react-native';

import type { WalletButtonProps } from './types';

const doNothing = () => {};

/** The button of Apple Pay or Google Pay, as the phone draws it. */
export const WalletButton = ({ buttonType, appearance, label, radius, height, onPress }: WalletButtonProps) => {
  // Android's own button swallows presses, so a pressable of ours lies over it.
  const isCovered = Platform.OS === 'android';
  return (
    <View>
      <PlatformPayButton
        type={buttonType && PlatformPay.ButtonType[buttonType]}
        appearance={PlatformPay.ButtonStyle[appearance]}
        borderRadius={radius}
        onPress={isCovered ? doNothing : onPress}
        style={{ width: '100%', height }}
      />
      {isCovered && (
        <Pressable
          role="button"
          aria-label={label}
          onPress={onPress}
          style={({ pressed }) => [StyleSheet.absoluteFill, pressed && { opacity: 0.8 }]}
        />
      )}
    </View>
  );
};
