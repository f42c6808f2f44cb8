import type { ElectricityTypeEnum, UserSubscription } from '@/backend_client';
import { isPlanRunning } from './isPlanRunning';

/** The free energy of a subscription, as one session draws on it. */
export interface Allowance {
  /** kWh of the current period. */
  total: number;
  /** What the subscription has used, by kind of current. */
  usage: { ac?: number; dc?: number };
  kind: ElectricityTypeEnum;
  /** kWh that the session has drawn. */
  drawn: number;
  /** What these kWh would have cost. */
  saved: number;
}

const leftOf = ({ total, usage, kind }: Allowance): number => Math.max(0, total - (usage[kind] ?? 0));

/** Null when no free energy is left for this kind of current. */
export const allowanceFor = (
  subscription: UserSubscription | null,
  currentType: ElectricityTypeEnum,
): Allowance | null => {
  if (!isPlanRunning(subscription) || subscription.plan.allowanceType === 'none') return null;
  const { plan } = subscription;
  // A combined allowance is counted as AC.
  const kind = plan.allowanceType === 'combined' ? 'ac' : currentType;
  const allowance = {
    total: plan.allowances?.[kind] ?? 0,
    usage: (subscription.allowancesUsage ??= {}),
    kind,
    drawn: 0,
    saved: 0,
  };
  return leftOf(allowance) > 0 ? allowance : null;
};

/** Takes so much energy, or as much as is left; returns the free kWh. */
export const draw = (allowance: Allowance, energy: number): number => {
  const free = Math.min(energy, leftOf(allowance));
  allowance.usage[allowance.kind] = (allowance.usage[allowance.kind] ?? 0) + free;
  allowance.drawn += free;
  return free;
};

/** What the session could have free in all, and what it has had. */
export const figuresOf = (allowance: Allowance) => ({
  maxAllowanceWh: Math.round((leftOf(allowance) + allowance.drawn) * 1000),
  freeEnergyWh: Math.round(allowance.drawn * 1000),
});
