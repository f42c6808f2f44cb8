import { type ReactNode, useState } from 'react';
import { Dimensions } from 'react-native';

import { useWordWatch } from './useWordWatch';

/** A word that needs still smaller letters, such as an address, is better broken. */
const LEAST = 0.7;

/** How large a text may be for its longest word to fit its line, as a part of the size that it should have. */
export const useSizeForWords = (text: ReactNode) => {
  const { width, fontScale } = Dimensions.get('window');
  const room = width / fontScale;
  const length = typeof text === 'string' ? text.length : 0;
  const [fitted, setFitted] = useState({ size: 1, room, length });
  // A sum that counts up would flicker, were it tried at its full size each time.
  const size = fitted.room === room && length >= fitted.length ? fitted.size : 1;
  const watch = useWordWatch((part) => {
    if (size * part >= LEAST) setFitted({ size: size * part, room, length });
  });
  return { size, watch };
};
