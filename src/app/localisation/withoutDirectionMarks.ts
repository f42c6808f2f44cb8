/** Copied texts, above all Arabic and Hebrew ones, often contain invisible marks of their direction. */
export const withoutDirectionMarks = (text: string): string =>
  text.replaceAll(/[\u200E\u200F\u202A-\u202E\u2066-\u2069]/g, '');
