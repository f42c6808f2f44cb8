/** What is rounded to nothing has no sign: "-0.00 €" → "0.00 €". Meters and sums end a little below zero. */
export const plainZero = (text: string): string => (/[1-9]/.test(text) ? text : text.replace('-', ''));
