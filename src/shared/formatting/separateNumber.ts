import type { Separators } from './separatorsOf';

/** Puts an operator's separators into a number: "1234567.5" → "1.234.567,5". */
export const separateNumber = (
  number: string,
  { decimalSeparator = '.', thousandsSeparator = '' }: Separators,
): string => {
  const [whole = '', ...fraction] = number.split('.');
  const inThousands = whole.replaceAll(/\d(?=(?:\d{3})+$)/g, (digit) => digit + thousandsSeparator);
  return [inThousands, ...fraction].join(decimalSeparator);
};
