import { type ReactNode, useState, useSyncExternalStore } from 'react';
import { Dimensions } from 'react-native';

import { useWordWatch } from './useWordWatch';

/** The least size, as a part of the full one: smaller letters are worse than a broken word. */
const LEAST = 0.7;
/** The same for dates and amounts: a broken one reads as another. */
const LEAST_OF_FIGURES = 0.5;
const FIGURES = /\d[.,]\d/;
/** How much smaller each try is. The line may grow narrower with its text, so smaller steps would take many tries. */
const STEP = 0.95;

const followWindow = (tell: () => void) => {
  const listener = Dimensions.addEventListener('change', tell);
  return () => listener.remove();
};
/** Not the height: all texts would be drawn anew for a keyboard that opens. */
const roomInWindow = () => {
  const { width, fontScale } = Dimensions.get('window');
  return width / fontScale;
};

/** What stays the same in an amount that counts up. */
const wordsIn = (text: string) => text.replace(/[\d\s.,]/g, '');

/** How large a text may be, as a part of its full size, for its longest word to fit on a line. */
export const useSizeForWords = (children: ReactNode) => {
  const room = useSyncExternalStore(followWindow, roomInWindow);
  const text = typeof children === 'string' ? children : '';
  const [fitted, setFitted] = useState({ size: 1, isHopeless: false, room, text });
  // Keeps the size of an amount that counts up: if each new one were tried at full size, it would flicker.
  const isStillTrue =
    fitted.room === room && text.length >= fitted.text.length && wordsIn(text) === wordsIn(fitted.text);
  const size = isStillTrue ? fitted.size : 1;
  const watch = useWordWatch((part) => {
    if (isStillTrue && fitted.isHopeless) return;
    const smaller = size * Math.min(part, STEP);
    const isHopeless = smaller < (FIGURES.test(text) ? LEAST_OF_FIGURES : LEAST);
    setFitted({ size: isHopeless ? 1 : smaller, isHopeless, room, text });
  });
  return { size, watch };
};
