/*
 * Turns the status of a failed end into a translated message: 406 and 408 have their own text,
 * another or missing status gets the general one, and no error gives undefined.
 */
import type { TextKey } from '@/app/localisation/TextKey';
import type { Translate } from '@/app/localisation/texts';

import type { SessionEndError } from '../sessionErrors';

const byStatus: Partial<Record<number, TextKey>> = {
  406: 'session:end.rejected-by-charger',
  408: 'session:end.charger-timeout',
};

export const explainEndError = (
  error: SessionEndError | undefined,
  t: Translate,
): { errorMessage: string } | undefined =>
  error && { errorMessage: t(byStatus[error.status ?? 0] ?? 'session:running.failure') };
