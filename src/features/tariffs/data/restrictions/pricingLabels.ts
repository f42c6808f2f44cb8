/*
 * Translates the default labels of a price and words what it demands of a reservation. Callers
 * without a translation get the labels they pass in or the default ones, and the sentence on a
 * minimum duration in English.
 */
import type { Translate } from '@/app/localisation/texts';
import { DEFAULT_LABELS, type PricingRestrictions } from '@/backend_client';

import { formatSeconds } from './formatSeconds';
import { inEnglish } from './inEnglish';

type PricingLabels = Record<keyof typeof DEFAULT_LABELS, string>;

export const getDefaultPricingLabels = (t: Translate): PricingLabels => ({
  STANDARD_RATE: t('session:start.pricing-labels.standard-rate'),
  CONNECTION_FEE: t('session:start.pricing-labels.connection-fee'),
  RESERVATION: t('session:start.pricing-labels.applicable-during-reservation'),
  RESERVATION_EXPIRES: t('session:start.pricing-labels.applicable-outside-reservation'),
});

/** Tells whether the price needs a reservation; only if that doesn't matter, how long other conditions must hold. */
export const formatSpecialRestrictions = (
  reservation: PricingRestrictions['reservation'],
  minRestrictionsDuration: number | undefined,
  labels: Pick<PricingLabels, 'RESERVATION' | 'RESERVATION_EXPIRES'> = DEFAULT_LABELS,
  t?: Translate,
): string => {
  const { RESERVATION, RESERVATION_EXPIRES } = t ? getDefaultPricingLabels(t) : labels;
  // The flag and the text are equivalent: true means "RESERVATION", false means
  // "RESERVATION_EXPIRES". The strict comparison with false matters, as undefined must fall
  // through to the duration below.
  if (reservation === true || reservation === 'RESERVATION') return RESERVATION;
  if (reservation === false || reservation === 'RESERVATION_EXPIRES') return RESERVATION_EXPIRES;
  // A duration of 0 is no condition; `formatSeconds` would word it as the start of the session.
  if (!minRestrictionsDuration) return '';
  const duration = formatSeconds(minRestrictionsDuration, t);
  return (t ?? inEnglish)('session:start.pricing-labels.min-restrictions-duration', { duration });
};
