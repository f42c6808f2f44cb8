import { latinDigits } from '@/app/localisation/latinDigits';

/** Codes are copied with spaces around them. */
export const digitsIn = (text: string): string => latinDigits(text).replaceAll(/\D/g, '');
