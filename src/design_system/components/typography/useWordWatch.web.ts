import { useLayoutEffect, useRef } from 'react';
import type { Text } from 'react-native';

import { WORD } from './brokenPart';

const longestWord = (text: string) =>
  [...text.matchAll(WORD)].reduce<RegExpExecArray | undefined>(
    (longest, word) => (longest && longest[0].length >= word[0].length ? longest : word),
    undefined,
  );

/** One for all texts: a browser keeps each range up to date at every change of the page, also long after its use. */
let range: Range | undefined;

/** Measures before the text is painted, so that nobody sees a broken word. */
export const useWordWatch = (tell: (part: number) => void) => {
  const ref = useRef<Text & HTMLElement>(null);
  useLayoutEffect(() => {
    const letters = ref.current?.firstChild;
    const word = letters instanceof globalThis.Text && longestWord(letters.data);
    // A text within another has no width of its own, nor has one that is yet to be laid out.
    if (!word || !ref.current?.clientWidth) return;
    range ??= document.createRange();
    range.setStart(letters, word.index);
    range.setEnd(letters, word.index + word[0].length);
    const pieces = [...range.getClientRects()];
    if (pieces.every(({ top }) => top === pieces[0]?.top)) return;
    const width = pieces.reduce((sum, piece) => sum + piece.width, 0);
    // One point less, as the browser rounds the line's width.
    tell((ref.current.clientWidth - 1) / width);
  });
  return { ref };
};
