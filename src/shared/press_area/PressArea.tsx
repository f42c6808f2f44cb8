import type { ComponentProps } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

interface Props extends Omit<ComponentProps<typeof Pressable>, 'style'> {
  style?: StyleProp<ViewStyle>;
}

/** Turns a card or a banner into a button, which dims while it is pressed. */
export const PressArea = ({ style, ...pressable }: Props) => (
  <Pressable role="button" {...pressable} style={({ pressed }) => [style, pressed && { opacity: 0.8 }]} />
);
