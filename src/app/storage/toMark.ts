/** Shows later that something has changed, but not what it was: there are far more texts than marks. */
export const toMark = (text: string): number =>
  Array.from(text).reduce((mark, letter) => (mark * 31 + letter.charCodeAt(0)) % 997, 0);
