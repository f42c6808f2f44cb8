import { ALIAS_TO_CANONICAL, type PricingRestrictions } from '@/backend_client';

/** The restrictions under their canonical names, whatever they came as; of two that mean the same, the later counts. */
export const normalizeRestrictions = (restrictions: object | null | undefined): PricingRestrictions => {
  const received: Record<string, unknown> = { ...restrictions };
  const normalized: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(received)) normalized[ALIAS_TO_CANONICAL[name] ?? name] = value;
  // A bound of 0 says less than one in the other spelling.
  if ('min_energy' in received) normalized.min_kwh ||= received.min_energy;
  if ('max_energy' in received) normalized.max_kwh ||= received.max_energy;
  return normalized;
};
