/** Codes are copied with spaces around them, and Arabic keyboards have digits of their own. */
export const digitsIn = (text: string): string =>
  text.replaceAll(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) & 0xf)).replaceAll(/\D/g, '');
