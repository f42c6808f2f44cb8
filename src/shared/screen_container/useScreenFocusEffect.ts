import { useState } from 'react';

import { type FocusCallbacks, useFocusCallbacks } from './useFocusCallbacks';

/**
 * `useFocusCallbacks` that also tells which of the two came last.
 * @public
 */
export const useScreenFocusEffect = ({ onFocus, onBlur, focusDelay }: FocusCallbacks) => {
  const [reported, setReported] = useState<'focused' | 'blurred'>();
  useFocusCallbacks({
    focusDelay,
    onFocus: () => {
      setReported('focused');
      onFocus?.();
    },
    onBlur: () => {
      setReported('blurred');
      onBlur?.();
    },
  });
  return { isFocused: reported === 'focused', isBlurred: reported === 'blurred' };
};
