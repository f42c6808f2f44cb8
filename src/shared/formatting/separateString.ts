/** Puts the separator between thousands: "1234567" → "1,234,567". */
export const separateString = (text: string, separator: string): string =>
  text.replaceAll(/\d(?=(?:\d{3})+(?!\d))/g, (digit) => digit + separator);
