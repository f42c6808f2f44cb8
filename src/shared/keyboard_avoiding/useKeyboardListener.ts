import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

interface Options {
  /** How far the view rises, in points. */
  paddingHeight?: number;
  /** Milliseconds. */
  animationDuration?: number;
}

/** The style of a view that rises while the keyboard is open, where there is no room to shrink. */
export const useKeyboardListener = ({ paddingHeight = 110, animationDuration = 200 }: Options = {}) => {
  const offset = useSharedValue(0);

  useEffect(() => {
    const moveTo = (top: number) => () =>
      offset.set(withTiming(top, { duration: animationDuration, easing: Easing.inOut(Easing.ease) }));
    const listeners = [
      Keyboard.addListener('keyboardDidShow', moveTo(-paddingHeight)),
      Keyboard.addListener('keyboardDidHide', moveTo(0)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, [animationDuration, offset, paddingHeight]);

  const animatedViewStyle = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  return { animatedViewStyle };
};
