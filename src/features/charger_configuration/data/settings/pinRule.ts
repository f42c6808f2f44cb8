import { string } from 'yup';

import { t } from '@/app/localisation/texts';
import type { LooseNumber } from '@/backend_client';

const SHORTEST = 4;
const LONGEST = 16;

/** The length of a charger's PIN. */
export const pinRule = (isLongPinEnabled: boolean) =>
  string()
    .defined()
    .min(SHORTEST, () => t('message:error.min'))
    .max(isLongPinEnabled ? LONGEST : SHORTEST, () => t('message:error.max'));

/** A change of PIN goes out as numbers, so here it has digits only. */
export const numericPinRule = (isLongPinEnabled: boolean) =>
  pinRule(isLongPinEnabled).matches(/^\d*$/, () => t('profile:errors.invalid'));

/** A number would round the longest PINs. */
export const pinToSend = (digits: string): LooseNumber =>
  Number.isSafeInteger(Number(digits)) ? Number(digits) : digits;
