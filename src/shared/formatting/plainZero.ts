/** Drops the sign of a rounded zero: "-0.00 €" → "0.00 €". Meters and sums may end a little below it. */
export const plainZero = (text: string): string => (/[1-9]/.test(text) ? text : text.replace('-', ''));
