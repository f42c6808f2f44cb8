import { Children, type ReactNode } from 'react';

const QUANTITY = /\d+(?:[.,]\d+)*\s(?:[kM]?Wh?|A|V|k?m|[A-Z]{3})\b/g;

const isText = (child: ReactNode): child is string | number => typeof child === 'string' || typeof child === 'number';

/** From right to left, "100 kWh" would be laid out as "kWh 100": each such quantity becomes an island that reads from the left. */
export const keepUnitsWithNumbers = (children: ReactNode): ReactNode => {
  const parts = Children.toArray(children);
  const joined = parts.every(isText) ? [parts.join('')] : parts;
  return joined.map((part) => (typeof part === 'string' ? part.replace(QUANTITY, '\u2066$&\u2069') : part));
};
