import { ALIAS_TO_CANONICAL, type PricingRestrictions } from '@/backend_client';

/** Renames restrictions to their canonical names. If two names mean the same, the later one counts. */
export const normalizeRestrictions = (restrictions: object | null | undefined): PricingRestrictions => {
  const received: Record<string, unknown> = { ...restrictions };
  const normalized: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(received)) normalized[ALIAS_TO_CANONICAL[name] ?? name] = value;
  // A bound of 0 gives way to one under the other name.
  if ('min_energy' in received) normalized.min_kwh ||= received.min_energy;
  if ('max_energy' in received) normalized.max_kwh ||= received.max_energy;
  return normalized;
};
