interface Paragraph {
  text: string;
  hasMargins: boolean;
}

const END = /<(\/p|\/div|\/li|\/h\d|br)\b[^>]*>/i;

/** The texts in a piece of HTML, to estimate how high it will be. */
export const paragraphsIn = (html: string): Paragraph[] => {
  // Each text is followed by the tag that ended it.
  const parts = html.split(END);
  return parts
    .map((part, index) => ({ text: part.replace(/<[^>]*>/g, '').trim(), hasMargins: parts[index + 1] === '/p' }))
    .filter(({ text }, index) => index % 2 === 0 && text !== '');
};
