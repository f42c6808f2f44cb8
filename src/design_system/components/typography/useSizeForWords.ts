import { type ReactNode, useState } from 'react';
import { Dimensions } from 'react-native';

import { useWordWatch } from './useWordWatch';

/** Smaller letters than these are worse than a broken word, such as a long address. */
const LEAST = 0.7;
/** A line may grow narrower with its text: small steps would go on for long. */
const STEP = 0.95;

/** How large a text may be for its longest word to fit its line, as a part of the size that it should have. */
export const useSizeForWords = (text: ReactNode) => {
  const { width, fontScale } = Dimensions.get('window');
  const room = width / fontScale;
  const length = typeof text === 'string' ? text.length : 0;
  const [fitted, setFitted] = useState({ size: 1, isHopeless: false, room, length });
  // A sum that counts up would flicker, were it tried at its full size each time.
  const isStillTrue = fitted.room === room && length >= fitted.length;
  const size = isStillTrue ? fitted.size : 1;
  const watch = useWordWatch((part) => {
    if (isStillTrue && fitted.isHopeless) return;
    const smaller = size * Math.min(part, STEP);
    const isHopeless = smaller < LEAST;
    setFitted({ size: isHopeless ? 1 : smaller, isHopeless, room, length });
  });
  return { size, watch };
};
