import { latinDigits } from '@/app/localisation/latinDigits';

/** The digits of a pasted code, which may have been copied with spaces around it. */
export const digitsIn = (text: string): string => latinDigits(text).replaceAll(/\D/g, '');
