/** What is copied, above all from Arabic and Hebrew, often brings marks of its direction that nobody sees. */
export const withoutDirectionMarks = (text: string): string =>
  text.replaceAll(/[\u200E\u200F\u202A-\u202E\u2066-\u2069]/g, '');
