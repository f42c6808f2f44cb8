import type { LooseNumber } from '@/backend_client';

/** Each whole step from the lowest current to the highest. */
export const generateCurrentOptions = (highest: LooseNumber | undefined, lowest: LooseNumber | undefined) =>
  Array.from({ length: Math.floor(Number(highest) - Number(lowest) + 1) }, (_, step) => {
    const value = String(Number(lowest) + step);
    return { value, label: `${value} A` };
  });
