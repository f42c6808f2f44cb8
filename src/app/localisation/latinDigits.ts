import { withoutDirectionMarks } from './withoutDirectionMarks';

/** Arabic and Japanese keyboards have digits of their own; chargers, PINs and the backend know only ours. */
export const latinDigits = (text: string): string =>
  withoutDirectionMarks(text)
    .replaceAll(/[٠-٩۰-۹０-９]/g, (digit) => String(digit.charCodeAt(0) & 0xf))
    .replaceAll('٫', '.');
