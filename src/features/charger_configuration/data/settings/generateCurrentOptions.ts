import type { LooseNumber } from '@/backend_client';

type Current = LooseNumber | null | undefined;

const amperes = (current: Current): number => Number(current ?? Number.NaN);

/** Each whole step from the lowest current to the highest; none where the charger doesn't tell both. */
export const generateCurrentOptions = (highest: Current, lowest: Current) =>
  Array.from({ length: Math.floor(amperes(highest) - amperes(lowest) + 1) }, (_, step) => {
    const value = String(amperes(lowest) + step);
    return { value, label: `${value} A` };
  });
