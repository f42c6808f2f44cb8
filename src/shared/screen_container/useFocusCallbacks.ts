import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

export interface FocusCallbacks {
  onFocus?: () => void;
  onBlur?: () => void;
  /** Milliseconds between the screen's focus and `onFocus`. */
  focusDelay?: number;
}

/** Runs `onFocus` each time that the screen comes into view, and `onBlur` each time that it goes out of view. */
export const useFocusCallbacks = ({ onFocus, onBlur, focusDelay = 0 }: FocusCallbacks): void => {
  const isInView = useIsFocused();
  const focus = useEffectEvent(() => onFocus?.());
  const blur = useEffectEvent(() => onBlur?.());
  useEffect(() => {
    if (!isInView) return;
    const timer = setTimeout(() => focus(), focusDelay);
    return () => {
      clearTimeout(timer);
      blur();
    };
  }, [isInView, focusDelay]);
};
