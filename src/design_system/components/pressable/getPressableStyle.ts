import type { PressableProps, PressableStateCallbackType, StyleProp, ViewStyle } from 'react-native';

/** The style for this press state, whether `style` is a style or a function that makes one. */
export const getPressableStyle = (
  style: PressableProps['style'],
  state: PressableStateCallbackType,
): StyleProp<ViewStyle> => (typeof style === 'function' ? style(state) : style);
